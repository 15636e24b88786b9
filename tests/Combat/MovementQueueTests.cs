/*
 * Checks the queue of movement records and the bytes in which a movement travels. The first test
 * fills a queue and empties it from the front, which shows order and rank together. The others put
 * movements through Payload.Of and read the raw bytes, so a change of field order or type breaks
 * them.
 */
using Game.Combat.Movement;
using Game.Data.Battles;

namespace Tests.Combat;

public sealed class MovementQueueTests
{
    /// <summary>Each record is a kind and a frame.</summary>
    [GameTest]
    [TestCase("1:5 1:6 1:7", "1:5 1:6 1:7")]
    [TestCase("1:7 1:5 1:6", "1:5 1:6 1:7")]
    [TestCase("1:5 2:5", "2:5")]
    [TestCase("2:5 1:5 0:5", "2:5")]
    [TestCase("0:5 1:6 1:5", "1:5 1:6")]
    [TestCase("1:5 1:5", "1:5")]
    public void Records_come_in_the_order_of_their_frames_and_the_most_important_counts(string sent, string kept)
    {
        // Of two records for one frame the higher kind stays, whichever came first: "0:5 1:6 1:5"
        // loses 0:5 to 1:5, which then stands before 1:6.
        var queue = new MovementQueue();
        // Words are read by position, so kind and frame must be single digits; the kind goes in as
        // a character.
        foreach (var word in sent.Split(' '))
            queue.Add(new(word[2] - '0', word[0], default));
        var left = new List<string>();
        for (; queue.Count > 0; queue.RemoveFirst())
            left.Add($"{queue.First.movetype}:{queue.First.frame}");
        Assert.That(string.Join(" ", left), Is.EqualTo(kept));
    }

    [GameTest]
    public void A_step_takes_few_bytes()
    {
        // 42 bytes: three floats of place, four of rotation, three of offset, and a two-byte
        // goForward, where -1 is FFFF.
        var drive = Payload.Of(new SnapShootMovement(new(1, 2, 3), Quaternion.Identity, new(0, 0, 0.5f), -1));
        Assert.That(Convert.ToHexString(drive.Bytes), Is.EqualTo("0000803F0000004000004040" + "0000000000000000000000000000803F" + "00000000000000000000003F" + "FFFF"));
        Assert.That(Payload.Of(new PhysicMovement()).Bytes.Length, Is.EqualTo(54));
    }

    [GameTest]
    public void What_is_rounded_stands_where_it_stood_and_leaves_last_bytes_empty()
    {
        var turn = Quaternion.CreateFromYawPitchRoll(1.234f, 0.056f, -0.078f);
        var exact = new SnapShootMovement(new(-31.41592f, 2.71828f, 98.76543f), turn, new(0.0512345f, 0, -0.1098765f), 1);
        var told = exact.Rounded();
        Assert.Multiple(() =>
        {
            Assert.That(Vector3.Distance(told.position, exact.position), Is.LessThan(0.0005f));
            Assert.That(Vector3.Distance(told.offsetVec, exact.offsetVec), Is.LessThan(0.0005f));
            // A quaternion and its negative are the same turn, hence the absolute value.
            Assert.That(Math.Abs(Quaternion.Dot(told.rotation, turn)), Is.EqualTo(1).Within(0.0001f));
            Assert.That(told.goForward, Is.EqualTo(1));
            // The lowest byte of a float comes first, as 1 is 0000803F above, so offsets 0, 4 to
            // 36 hold the bytes that rounding must clear.
            var bytes = Payload.Of(told).Bytes;
            for (var number = 0; number < 10; number++)
                Assert.That(bytes[number * sizeof(float)], Is.Zero, $"number {number}");
        });
    }
}
