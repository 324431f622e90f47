"""The riyal sign, built from stems and slanted bars so that it takes any stroke weight."""

WIDTH, HEIGHT = 1124, 1240
SLOPE = 0.2125  # How far a bar rises for each step to the right.
CUT = 0.268  # How far the end of a bar leans for each step down.
LEFT_STEM, RIGHT_STEM = 463, 727  # Middles.


def _bar(start, end, middle, stroke):
    """A bar between two x; `middle` is its height at x = 0."""
    half = stroke / 2
    lean = CUT * half

    def point(x, offset):
        return (x - offset / half * lean, middle - SLOPE * x + offset)

    return [point(start, -half), point(end, -half), point(end, half), point(start, half)]


def _stem(x, top, bottom, stroke):
    half = stroke / 2
    return [(x - half, top + stroke * 0.84), (x + half, top), (x + half, bottom - SLOPE * half), (x - half, bottom + SLOPE * half)]


def riyal(stroke):
    """Contours in a box of WIDTH by HEIGHT with y pointing down."""
    bar = stroke * 1.06
    foot = 1098  # The lower left bar, into which the left stem runs.
    return [
        _stem(LEFT_STEM, 0, foot - SLOPE * LEFT_STEM + bar / 2, stroke),
        _stem(RIGHT_STEM, 62, 1050 - SLOPE * RIGHT_STEM + bar / 2, stroke),
        _bar(81, 1105, 792, bar),
        _bar(19, LEFT_STEM + stroke / 2, foot, bar),
        _bar(RIGHT_STEM - stroke / 2, 1105, 1050, bar),
        _bar(681, 1105, 1326, bar),
    ]
