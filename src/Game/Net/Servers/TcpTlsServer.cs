using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Text.Json;
using Game.Net.Connections;

namespace Game.Net.Servers;

/// <summary>
/// Listens to games from everywhere. It proves its name with a certificate: unless told which, it looks for it in <see cref="CERT_CONFIG_PATH"/>.
/// </summary>
public sealed class TcpTlsServer : PoolingServer<TCPTlsConn>
{
    /// <summary>In the application's folder: <c>{"CertPath":"…","CertPassword":"…"}</c>.</summary>
    public const string CERT_CONFIG_PATH = "Server/CertConfig.txt";

    SslStreamCertificateContext? context;

    /// <summary>The certificate with its key, in a PKCS #12 file.</summary>
    public string certPath { get; set; } = "";

    public string certPassword { get; set; } = "";

    /// <summary>Which of the machine's addresses it listens on; all, unless set.</summary>
    public IPAddress Own { get; set; } = IPAddress.Any;

    public X509Certificate2? ServerCertificate => context?.TargetCertificate;

    protected override IPAddress Reach => Own;

    protected override string WhenFull => $"TLS连接池已满，最大：{Capacity}";

    public override void InitComponent()
    {
        if (certPath.Length == 0 && !LoadCertConfig() || !LoadCertificate())
        {
            Complain("SSL证书加载失败，服务器将无法启动！");
            return;
        }
        DLogDetail.L(() => $"{Object.Name}：SSL证书加载成功。");
        base.InitComponent();
    }

    public override void StartListen(int port)
    {
        if (context != null)
            base.StartListen(port);
        else
            Complain("无法启动 TcpTlsServer，证书 (ServerCertificate) 未加载！");
    }

    protected override string WhenAcceptFails(SocketError error) => $"Accept 错误: {error}";

    protected override string WhenActionFails(string address, Exception error) => $"{Object.Name}，批处理 TLS 连接失败：{address}\n{error.Message}";

    protected override void Greet(TCPTlsConn conn) => conn.StartReceiveForHost(context!);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ServerCertificate?.Dispose();
        context = null;
    }

    /// <summary>Reads where the certificate is.</summary>
    bool LoadCertConfig()
    {
        var path = Path.Combine(Application.Current.Folder, CERT_CONFIG_PATH);
        if (!File.Exists(path))
            return Complain($"证书配置文件未找到: {CERT_CONFIG_PATH}");
        try
        {
            using var config = JsonDocument.Parse(File.ReadAllText(path));
            if (!config.RootElement.TryGetProperty("CertPath", out var place))
                return Complain("证书配置文件缺少 CertPath");
            if (!config.RootElement.TryGetProperty("CertPassword", out var password))
                return Complain("证书配置文件缺少 CertPassword");
            (certPath, certPassword) = ($"{place}", $"{password}");
            return true;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            return Complain($"证书配置文件无法读取: {error.Message}");
        }
    }

    bool LoadCertificate()
    {
        if (!File.Exists(certPath))
            return Complain($"证书文件未找到: {certPath}");
        try
        {
            var all = X509CertificateLoader.LoadPkcs12Collection(SafeFile.Read(certPath), certPassword); // its key leaves no copy on this machine
            var own = all.First(certificate => certificate.HasPrivateKey);
            context = SslStreamCertificateContext.Create(own, all, offline: true); // games want to see those who vouch for it too
            return true;
        }
        catch (Exception error)
        {
            return Complain($"加载证书时发生异常: {error.Message}");
        }
    }

    bool Complain(string problem)
    {
        DLoger.LError($"{Object.Name}：{problem}");
        return false;
    }
}
