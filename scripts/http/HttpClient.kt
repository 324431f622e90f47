package com.raziziru.employee

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okio.BufferedSink

private class SingleUseBody(private val body: RequestBody) : RequestBody() {
  override fun isOneShot() = true
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

/**
 * The library resends a request when its connection breaks, unless the body can be read only once.
 * So writes get such a body.
 */
private val sendWritesOnce = Interceptor { chain ->
  val request = chain.request()
  val isRead = request.method == "GET" || request.method == "HEAD"
  val body = SingleUseBody(request.body ?: ByteArray(0).toRequestBody())
  chain.proceed(if (isRead) request else request.newBuilder().method(request.method, body).build())
}

/** Sets up the client for all requests. It has no cache, because responses contain salaries. */
fun setUpHttpClient() {
  val factory = OkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder().addInterceptor(sendWritesOnce).build()
  }
  OkHttpClientProvider.setOkHttpClientFactory(factory)
}
