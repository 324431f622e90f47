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

/** The library repeats a request whose connection has broken, unless its body can be used only once. */
private val sendWritesOnce = Interceptor { chain ->
  val request = chain.request()
  val isRead = request.method == "GET" || request.method == "HEAD"
  val body = SingleUseBody(request.body ?: ByteArray(0).toRequestBody())
  chain.proceed(if (isRead) request else request.newBuilder().method(request.method, body).build())
}

/** For every request of the client. It has no cache: answers tell what people earn. */
fun setUpHttpClient() {
  val factory = OkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder().addInterceptor(sendWritesOnce).build()
  }
  OkHttpClientProvider.setOkHttpClientFactory(factory)
}
