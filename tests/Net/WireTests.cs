namespace Tests.Net;

public class WireTests
{
    /// <summary>Values and their bytes, which saved payloads and other builds rely on.</summary>
    static IEnumerable<TestCaseData> Layouts()
    {
        static TestCaseData Case(string name, Action<PacketWriter> write, params byte[] bytes) => new TestCaseData(write, bytes).SetArgDisplayNames(name);
        yield return Case("no string", writer => writer.Write((string?)null), 0, 0);
        yield return Case("empty string", writer => writer.Write(""), 1, 0);
        yield return Case("string", writer => writer.Write("ä"), 3, 0, 0xC3, 0xA4);
        yield return Case("no bytes", writer => writer.Write((byte[]?)null), 0, 0, 0, 0);
        yield return Case("empty bytes", writer => writer.Write((byte[])[]), 1, 0, 0, 0);
        yield return Case("no payload", writer => writer.Write(default(Payload)), 0, 0, 0, 0);
        yield return Case("empty payload", writer => writer.Write(Payload.Of([])), 1, 0, 0, 0);
        yield return Case("payload", writer => writer.Write(Payload.Of([7, 8])), 3, 0, 0, 0, 7, 8);
        yield return Case("no array", writer => writer.Write((int[]?)null, (to, item) => to.Write(item)), 255, 255, 255, 255);
        yield return Case("empty array", writer => writer.Write((int[])[], (to, item) => to.Write(item)), 0, 0, 0, 0);
        yield return Case("no component", writer => writer.Write((TestTank?)null), 0, 0, 0, 0);
        yield return Case("char", writer => writer.Write('1'), 49, 0);
        yield return Case("record", writer => writer.Write(new Movement(1, new(0, 0, 12), Quaternion.Identity, -1)),
            1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 64, 65, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 128, 63, 255, 255);
    }

    [TestCaseSource(nameof(Layouts))]
    public void Each_value_has_its_layout(Action<PacketWriter> write, byte[] bytes)
    {
        using var writer = PacketWriter.Rent();
        write(writer);
        Assert.That(writer.Bytes.ToArray(), Is.EqualTo(bytes));
    }

    [Test]
    public void A_record_comes_back_unless_a_byte_is_missing_or_too_many()
    {
        var movement = new Movement(7, new(1, -0f, 1e9f), new(4, 5, 6, 7), -1);
        var bytes = Payload.Of(movement).Bytes.ToArray();
        for (var length = 0; length <= bytes.Length + 1; length++)
        {
            var isWhole = Payload.Of([.. bytes.Concat(new byte[1]).Take(length)]).TryRead(out Movement read);
            Assert.That(isWhole, Is.EqualTo(length == bytes.Length), $"{length} bytes");
            if (isWhole)
                Assert.That(read, Is.EqualTo(movement));
        }
    }

    [Test]
    public void A_string_has_a_limit_and_a_text_a_higher_one()
    {
        using var writer = PacketWriter.Rent();
        writer.Write(new string('x', 32767));
        Assert.That(() => writer.Write(new string('x', 32768)), Throws.ArgumentException);
        writer.Clear();
        writer.WriteText(new('ä', 65_000));
        var reader = new PacketReader(writer.Bytes);
        reader.ReadText(out var text);
        Assert.That(reader.Complete && text == new string('ä', 65_000));
    }

    /// <summary>Lengths that would make a careless reader take gigabytes, and text that is none.</summary>
    [Test]
    public void Lengths_that_lie_are_refused()
    {
        var reader = new PacketReader([255, 255, 255, 127]);
        reader.ReadText(out _);
        Assert.That(reader.Failed, "text");
        reader = new([9, 0, 1, 1]);
        reader.Read(out string? _);
        Assert.That(reader.Failed, "string");
        reader = new([3, 0, 0xC3, 0x28]);
        reader.Read(out string? _);
        Assert.That(reader.Failed, "no UTF-8");
        reader = new([255, 255, 255, 255, 1]);
        reader.Read(out byte[]? _);
        Assert.That(reader.Failed, "bytes");
        reader = new([255, 255, 255, 127, 1]);
        reader.Read(out Movement[]? movements, (ref from, out item) => from.Read(out item));
        Assert.That(reader.Failed && movements == null, "array");
        reader = new((byte[])[66, 0, 0, 0, .. new byte[65]]);
        reader.Read(out Payload _);
        Assert.That(reader.Failed, "payload");
    }
}
