using System.Text;
using Game.Net.Connections;

namespace Tests.GameNet;

/// <summary>A connection without a wire: it keeps what is sent, such as <c>2801{"0":5}</c>.</summary>
sealed class MemoryConn : BaseConn
{
    public List<string> Sent { get; } = [];

    public override void Connect(string ip, int port) => Begin();

    /// <summary>Lets a message arrive.</summary>
    public void Receive(ushort id, string text) => OnReceive(VEncryption.Encrypt([.. BitConverter.GetBytes(id), .. Encoding.UTF8.GetBytes(text)]));

    protected override void SendInternal(byte[] cdata)
    {
        VEncryption.Decrypt(cdata);
        Sent.Add($"{BitConverter.ToUInt16(cdata)}{Encoding.UTF8.GetString(cdata, 2, cdata.Length - 2)}");
    }
}
