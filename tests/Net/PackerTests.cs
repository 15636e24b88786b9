/*
 * Tests the two packers without any network: messages go in at one end, and the packet is handed
 * to the Unpack of another instance. Each instance serves one end for the whole test. Seeds are
 * fixed, so runs repeat exactly.
 */
namespace Tests.Net;

public class PackerTests
{
    /// <summary>Two ends talk by datagrams, of which some are lost, late or doubled: what arrives is what was sent, and once.</summary>
    [Test]
    public void Datagrams_arrive_whole_or_not_at_all([Values(0, 20, 60)] int lossPercent)
    {
        var random = new Random(7);
        var ends = new[] { new DatagramPacker(), new DatagramPacker() };
        var late = new PriorityQueue<(int To, byte[] Packet), int>();
        var (sent, arrived, bytes) = (new HashSet<string>(), 0, 0);
        for (var step = 0; step < 2000; step++)
        {
            for (var end = 0; end < 2; end++)
            {
                for (byte tank = 0; tank < 5; tank++)
                {
                    // End, tank and step together make each message unique, so the set can tell a
                    // doubled arrival from a new one. The random tail of 0 to 2 bytes varies the
                    // length between 13 and 15.
                    byte[] message = [6, tank, 0, 1, (byte)end, .. BitConverter.GetBytes(step), .. BitConverter.GetBytes(100 + step * 0.02f), .. new byte[random.Next(3)]];
                    sent.Add(Convert.ToHexString(message));
                    ends[end].Add(message);
                }
                var packet = ends[end].Packet.ToArray();
                bytes += packet.Length;
                ends[end].Clear();
                // A packet that is not lost goes twice in one of 20 cases. Each copy is due 0 to 3
                // steps later, so packets also overtake each other.
                for (var copies = random.Next(100) < lossPercent ? 0 : random.Next(20) == 0 ? 2 : 1; copies > 0; copies--)
                    late.Enqueue((1 - end, packet), step + random.Next(4));
            }
            while (late.TryPeek(out var next, out var due) && due <= step)
            {
                late.Dequeue();
                var reader = new PacketReader(next.Packet);
                var messages = ends[next.To].Unpack(ref reader);
                Assert.That(reader.Complete);
                // Remove fails for a message that was never sent as well as for one that has
                // arrived before.
                for (var i = 0; i < messages.Count; i++, arrived++)
                    Assert.That(sent.Remove(Convert.ToHexString(messages[i])), $"message {i} of a packet in step {step}");
            }
        }
        // 2000 steps, two ends and five tanks make 20,000 messages. With 20 percent lost, at least
        // 20,000 * 79 / 100 - 500 = 15,300 must arrive; the margin covers chance and packets still
        // due after the last step.
        Assert.That(arrived, Is.InRange(20_000 * (99 - lossPercent) / 100 - 500, 20_000));
    }

    [Test]
    public void Reliable_packets_hold_whatever_messages_there_are()
    {
        var random = new Random(5);
        var (sender, receiver) = (new ReliablePacker(), new ReliablePacker());
        // Two of three messages have 40 bytes, the others 1 to 99, so equal and unequal neighbours
        // both occur.
        var sent = Enumerable.Range(0, 300).Select(i => new byte[i % 3 > 0 ? 40 : random.Next(1, 100)]).ToArray();
        foreach (var message in sent)
        {
            // About two thirds of the bytes stay zero, which mixes runs of zeros with arbitrary
            // values.
            for (var i = 0; i < message.Length; i++)
                message[i] = random.Next(3) == 0 ? (byte)random.Next(256) : (byte)0;
            sender.Add(message);
        }
        var reader = new PacketReader(sender.Packet);
        var received = receiver.Unpack(ref reader);
        Assert.That(Enumerable.Range(0, received.Count).Select(i => received[i].ToArray()), Is.EqualTo(sent));
    }
}
