/*
 * Pins down the form of messages on the wire: the scrambling of their bytes, the buffer that
 * collects them, and the parser that cuts packets out of it by a length of four bytes. A
 * CircularBuffer is written in portions and a PacketParser reads from that same buffer, so what
 * Parse and GetPacket do shows in its Length.
 */
using System.Text;
using Game.Net.Connections;

namespace Tests.GameNet;

public class FramingTests
{
    [Test]
    public void Scrambling_begins_anew_with_each_message_and_undoes_itself()
    {
        // Scrambling combines each byte with the table by XOR, so zeros bring out the table
        // itself. Forty bytes cover it two and a half times and show that it repeats after 16.
        var table = VEncryption.Encrypt(new byte[40]);
        Assert.That(table[16..32], Is.EqualTo(table[..16]));
        Assert.That(table[32..], Is.EqualTo(table[..8]));
        Assert.That(table[..16], Is.EqualTo(Convert.FromHexString("5AC3178E2BF469D03CA571E80FB64D92")), "every client and server there is knows this table");
        // In UTF-8 "é" is the two bytes C3 A9, which meet the first two of the table.
        Assert.That(VEncryption.EncryptString("é"), Is.EqualTo(new byte[] { 0x5A ^ 0xC3, 0xC3 ^ 0xA9 }));
        Assert.That(VEncryption.DecryptString(VEncryption.EncryptString("坦克 \"T1\"")), Is.EqualTo("坦克 \"T1\""));
    }

    /// <summary>Bytes go in and out in all kinds of portions, and must come out as they went in.</summary>
    [TestCase(1, 1), TestCase(8192, 8192), TestCase(8191, 3), TestCase(5, 20000), TestCase(20000, 8193), TestCase(16384, 4096)]
    public void A_buffer_keeps_bytes_in_order(int written, int read)
    {
        var buffer = new CircularBuffer();
        var (sent, received) = (new List<byte>(), new List<byte>());
        // The fixed seed gives the same bytes in each run, so a failure can be repeated.
        var chance = new Random(1);
        for (var round = 0; round < 20; round++)
        {
            var bytes = new byte[written];
            chance.NextBytes(bytes);
            buffer.Write(bytes);
            sent.AddRange(bytes);
            Assert.That(buffer.Length, Is.EqualTo(sent.Count - received.Count));
            var taken = new byte[read];
            // Read returns how many bytes it delivered, which may be fewer than asked: with
            // portions of 5 and 20000 it is 5 each round. With 8191 and 3, 8188 bytes more stay
            // behind in each round.
            received.AddRange(taken[..buffer.Read(taken)]);
        }
        var rest = new byte[buffer.Length];
        buffer.Read(rest);
        Assert.That(received.Concat(rest), Is.EqualTo(sent));
        Assert.That((buffer.Length, buffer.First.Length, buffer.Read(new byte[4])), Is.EqualTo((0, 0, 0)));
    }

    [Test]
    public void Packets_are_cut_wherever_the_stream_was()
    {
        // A packet of exactly MAX_PACKET_SIZE is still allowed.
        byte[][] packets = [[1, 2], new byte[8190], [3, 4, 5], new byte[PacketParser.MAX_PACKET_SIZE], Encoding.UTF8.GetBytes("last")];
        var stream = packets.SelectMany(packet => (byte[])[.. BitConverter.GetBytes(packet.Length), .. packet]).ToArray();
        // Portions of 7 also cut through lengths: the first holds a whole packet, 4 + 2 bytes, and
        // one byte of the next length.
        foreach (var portion in (int[])[7, 4096, stream.Length])
        {
            var buffer = new CircularBuffer();
            var parser = new PacketParser(buffer);
            var found = new List<byte[]>();
            foreach (var part in stream.Chunk(portion))
            {
                buffer.Write(part);
                while (parser.Parse())
                {
                    // Parse may be called again without harm; GetPacket is what takes the packet
                    // and lets the parser go on.
                    var before = buffer.Length;
                    Assert.That((parser.Parse(), buffer.Length), Is.EqualTo((true, before)), "a packet waits until it is taken");
                    found.Add(parser.GetPacket());
                }
            }
            Assert.That(found, Is.EqualTo(packets));
        }
    }

    [TestCase(0), TestCase(1), TestCase(-1), TestCase(int.MinValue), TestCase(0xFFFF1)]
    public void What_cannot_be_a_packet_is_refused_at_once(int length)
    {
        var buffer = new CircularBuffer();
        // Only the length is written, so the refusal must not wait for a body. The shortest packet
        // accepted in the test above has 2 bytes.
        buffer.Write(BitConverter.GetBytes(length));
        Assert.That(() => new PacketParser(buffer).Parse(),
            Throws.InstanceOf<InvalidDataException>().With.Message.EqualTo($"recv packet size error, 可能是外网探测端口: {length}"));
    }
}
