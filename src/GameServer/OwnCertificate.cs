using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace GameServer;

/// <summary>
/// The certificate of a player's own server. Nobody vouches for it but he himself, by his <see cref="Game.Net.Addresses.Invitation"/>: so it is made only once.
/// </summary>
static class OwnCertificate
{
    /// <summary>A PKCS #12 file without a password, which only its owner can read.</summary>
    public static string FileIn(string folder)
    {
        var file = Path.Combine(folder, "certificate.pfx");
        if (!File.Exists(file))
            SafeFile.Write(file, static stream => stream.Write(Make()));
        return file;
    }

    static byte[] Make()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var certificate = new CertificateRequest("CN=Clatterfield", key, HashAlgorithmName.SHA256)
            .CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch.AddYears(1000)); // clocks may be wrong
        return certificate.Export(X509ContentType.Pkcs12);
    }
}
