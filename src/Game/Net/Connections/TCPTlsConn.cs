using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;
using Game.Net.Addresses;

namespace Game.Net.Connections;

/// <summary>A connection that only its two ends can read, and whose server has proved its name.</summary>
public sealed class TCPTlsConn : BaseConn
{
    /// <summary>How many messages of one peer may wait for the game. It is read no further until some are done.</summary>
    const int MostWaiting = 128;

    // Made anew for each connection. The buffer is also the lock between the game and the one who sends.
    CircularBuffer sendBuffer = new();
    SslStream? sslStream;
    Task sending = Task.CompletedTask;

    /// <summary>The name that the server's certificate must be for; the one it is called by, unless given.</summary>
    public string TargetHost { get; set; } = "";

    /// <summary>Whose word on a server's name is trusted, in place of those whom the system trusts.</summary>
    public X509Certificate2Collection? Authorities { get; set; }

    /// <summary>If given, the one certificate with this <see cref="Invitation.SealOf">seal</see> is trusted, whatever its name, and no other.</summary>
    public string Seal { get; set; } = "";

    /// <summary>Whether the last server that has answered could not prove to be the right one.</summary>
    public bool IsAnother { get; private set; }

    public override bool IsOpen => sslStream != null;

    public override void Connect(string ip, int port)
    {
        Begin();
        var generation = connGeneration;
        Task.Run(async () =>
        {
            try
            {
                var stream = await InTime(patience => StartClientTlsConnect(ip, port, patience)).ConfigureAwait(false);
                PostToMainThread(() => ProcessConnect(stream, generation));
            }
            catch (Exception error)
            {
                DLogWarning.L(() => $"TLS 客户端连接失败: {error.Message}\r\n{error.StackTrace}");
                Post(generation, SetDisconnect);
            }
        });
    }

    /// <summary>Agrees on a secret with the peer that a server has accepted, and begins to listen to it.</summary>
    public void StartReceiveForHost(SslStreamCertificateContext cert)
    {
        var (peer, address, generation) = (socket!, Address, connGeneration);
        Task.Run(async () =>
        {
            try
            {
                var stream = await InTime(patience => StartTlsServerAsync(peer, cert, patience)).ConfigureAwait(false);
                PostToMainThread(() => ProcessConnect(stream, generation));
            }
            catch (Exception error)
            {
                if (IsHandshakeProbe(error))
                    DLogWarning.L(() => $"TLS 握手未完成（疑似端口扫描/探活，来源 {address}）: {error.GetBaseException().Message}");
                else
                    DLoger.LError($"TLS 握手失败（来源 {address}）: {error}");
                Post(generation, SetDisconnect);
            }
        });
    }

    protected override void Begin()
    {
        base.Begin();
        sendBuffer = new();
    }

    /// <summary>Lets a last word arrive, unless the peer takes too long over it.</summary>
    protected override void CloseSocket()
    {
        if (sslStream is { } stream)
            Task.WhenAny(sending, Task.Delay(1000)).ContinueWith(_ => stream.Dispose(), TaskScheduler.Default);
        else
            base.CloseSocket();
        (socket, sslStream) = (null, null);
    }

    protected override void SendInternal(byte[] cdata)
    {
        if (sslStream is not { } stream)
            return;
        bool isStuck;
        lock (sendBuffer)
        {
            if (sendBuffer.Length == 0)
            {
                var (buffer, generation) = (sendBuffer, connGeneration);
                sending = Task.Run(() => StartSendAsync(stream, buffer, generation));
            }
            WritePacket(sendBuffer, cdata);
            isStuck = sendBuffer.Length > MostUnsent;
        }
        if (isStuck)
            GiveUp("对方不接收数据，积压过多");
    }

    async Task<SslStream> StartClientTlsConnect(string ip, int port, CancellationToken patience)
    {
        var peer = await Dialler.Dial(ip, port, isPlain: false, LookUp, patience).ConfigureAwait(false);
        return await Secure(peer, stream => stream.AuthenticateAsClientAsync(new SslClientAuthenticationOptions
        {
            TargetHost = TargetHost.Length > 0 ? TargetHost : ip,
            EnabledSslProtocols = SslProtocols.Tls12,
            RemoteCertificateValidationCallback = ValidateServerCertificate,
            CertificateChainPolicy = ChainPolicy(),
        }, patience)).ConfigureAwait(false);
    }

    static Task<SslStream> StartTlsServerAsync(Socket peer, SslStreamCertificateContext cert, CancellationToken patience) =>
        Secure(peer, stream => stream.AuthenticateAsServerAsync(new SslServerAuthenticationOptions
        {
            ServerCertificateContext = cert,
            EnabledSslProtocols = SslProtocols.Tls12,
        }, patience));

    static async Task<SslStream> Secure(Socket peer, Func<SslStream, Task> handshake)
    {
        var stream = new SslStream(new NetworkStream(peer, ownsSocket: true));
        try
        {
            await handshake(stream).ConfigureAwait(false);
            return stream;
        }
        catch
        {
            await stream.DisposeAsync().ConfigureAwait(false);
            throw;
        }
    }

    X509ChainPolicy ChainPolicy()
    {
        var policy = new X509ChainPolicy { RevocationMode = X509RevocationMode.NoCheck };
        if (Authorities != null)
        {
            policy.TrustMode = X509ChainTrustMode.CustomRootTrust;
            policy.CustomTrustStore.AddRange(Authorities);
        }
        return policy;
    }

    bool ValidateServerCertificate(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        IsAnother = Seal.Length > 0 ? certificate == null || Invitation.SealOf(certificate.GetRawCertData()) != Seal : errors != SslPolicyErrors.None;
        if (IsAnother)
            DLogWarning.L(() => $"TLS 证书验证失败，错误类型: {errors}");
        else
            DLogDetail.L(() => "TCPTls证书验证通过");
        return !IsAnother;
    }

    /// <summary>Whether somebody only looked whether there is a server, as scanners and probes do: he came and went without a word.</summary>
    static bool IsHandshakeProbe(Exception? ex) => ex != null && (IsHandshakeProbe(ex.InnerException) || ex is IOException or AuthenticationException
        or SocketException { SocketErrorCode: SocketError.ConnectionReset or SocketError.ConnectionAborted or SocketError.TimedOut });

    void ProcessConnect(SslStream stream, int generation)
    {
        if (generation != connGeneration)
        {
            stream.Dispose();
            return;
        }
        sslStream = stream;
        Task.Run(() => ReceiveLoopAsync(stream, generation));
        OnConnect();
    }

    /// <summary>Listens to a peer until one of the two ends it.</summary>
    async Task ReceiveLoopAsync(SslStream stream, int generation)
    {
        var (recvBuffer, waiting) = (new CircularBuffer(), new SemaphoreSlim(MostWaiting));
        var parser = new PacketParser(recvBuffer);
        try
        {
            while (await stream.ReadAsync(recvBuffer.Last).ConfigureAwait(false) is > 0 and var count)
            {
                recvBuffer.Fill(count);
                while (parser.Parse(LongestMessage))
                {
                    var packet = parser.GetPacket();
                    await waiting.WaitAsync().ConfigureAwait(false);
                    PostToMainThread(() =>
                    {
                        waiting.Release();
                        if (generation == connGeneration)
                            Deliver(packet);
                    });
                }
            }
        }
        catch (InvalidDataException error)
        {
            DLoger.LError($"收到错误：ip: {Address} {error.Message}");
        }
        catch
        {
            // one of the two has closed it
        }
        Post(generation, SetDisconnect);
    }

    async Task StartSendAsync(SslStream stream, CircularBuffer buffer, int generation)
    {
        try
        {
            for (var part = Next(0); part.Length > 0; part = Next(part.Length))
                await stream.WriteAsync(part).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            Post(generation, () =>
            {
                DLoger.LError($"TLS发送异常: {error.Message}");
                SetDisconnect();
            });
        }

        Memory<byte> Next(int sent)
        {
            lock (buffer)
            {
                buffer.Skip(sent);
                return buffer.First;
            }
        }
    }
}
