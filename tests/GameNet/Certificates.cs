/*
 * Makes a self-signed authority and a server certificate signed by it, and puts the latter where
 * the game's TLS server looks for it. Install writes the prepared bytes and has Configure write
 * the settings that point to them. Both go under Application.Current.Folder, so a test calls them
 * before it places a TcpTlsServer.
 */
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Game.Net.Servers;

namespace Tests.GameNet;

/// <summary>An authority of the tests' own, and what it vouches for.</summary>
static class Certificates
{
    public const string Name = "game.example";

    public static X509Certificate2 Authority { get; } = Make("CN=Tests", request =>
    {
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, false, 0, true));
        return request.CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(1));
    });

    /// <summary>
    /// Static members are set in the order they stand here, so this must stay below Authority,
    /// which signs it. Its two hours lie within the authority's two days, as Create demands.
    /// </summary>
    static readonly byte[] Server = Make($"CN={Name}", request =>
    {
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName(Name);
        request.CertificateExtensions.Add(names.Build());
        return request.Create(Authority, DateTimeOffset.Now.AddHours(-1), DateTimeOffset.Now.AddHours(1), [1]);
    }).Export(X509ContentType.Pkcs12, "secret");

    /// <summary>Gives this application a certificate for its server.</summary>
    public static void Install(string password = "secret")
    {
        // The password goes into the settings only; the exported bytes keep their own, so another
        // value here gives settings that do not fit the file.
        var file = Path.Combine(Application.Current.Folder, "server.pfx");
        Configure($$"""{"CertPath":"{{file.Replace(@"\", @"\\")}}","CertPassword":"{{password}}"}""");
        File.WriteAllBytes(file, Server);
    }

    public static void Configure(string text)
    {
        var file = Path.Combine(Application.Current.Folder, TcpTlsServer.CERT_CONFIG_PATH);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    static X509Certificate2 Make(string name, Func<CertificateRequest, X509Certificate2> sign)
    {
        var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var certificate = sign(new(name, key, HashAlgorithmName.SHA256));
        // CreateSelfSigned returns a certificate with its private key, Create one without; the
        // server's export needs the key too.
        return certificate.HasPrivateKey ? certificate : certificate.CopyWithPrivateKey(key);
    }
}
