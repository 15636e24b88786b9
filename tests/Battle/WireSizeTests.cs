/*
 * Pins the size of battle records on the wire, and for one of them the place of its fields as
 * well. Records yields a writing action with the expected number of bytes, and the test runs it on
 * a rented writer and compares lengths. A field added to a listed record or widened in it
 * therefore fails here, and the sum has to be changed with it.
 */
using Game.Battle.Peers;
using Game.Battle.Results;
using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Data.Battles;

namespace Tests.Battle;

/// <summary>What travels in a battle takes exactly the bytes that it needs.</summary>
public sealed class WireSizeTests
{
    static readonly UnetSimplePVPReport Line = new(1, "Ann", 1, 2, 1000, 1, 5, true, 4, 3, 20, 30, 1);

    static IEnumerable<TestCaseData> Records()
    {
        // Wraps the typed write in an action, since the records have different types and Write
        // needs to know them, while the test method takes a plain object.
        static TestCaseData Case<T>(T record, int bytes) where T : struct, IWire<T> =>
            new TestCaseData((Action<PacketWriter>)(writer => writer.Write(record)), bytes).SetArgDisplayNames(typeof(T).Name);
        yield return Case(new NetFrameInfo(7), 4);
        yield return Case(new ReviveNetWorkInfo(6), 4);
        yield return Case(new ShellDebugMessage(), 40);
        yield return Case(new HPModifyInfo(), 27);
        yield return Case(new BuffInfo(), 13);
        yield return Case(new TankBattleData(), 37);
        // A flag, a number, a null string as its two bytes of length alone, "Ann" as two and
        // three, and three more numbers: 24 bytes.
        yield return Case(new AddTankMessage(true, 1, null, "Ann", TankType.E1, 1000, 0), 1 + 4 + 2 + 5 + 3 * 4);
        yield return Case(Line, 11 * 4 + 5 + 1);
    }

    [GameTest, TestCaseSource(nameof(Records))]
    public void A_record_is_its_fields_and_nothing_else(object write, int bytes)
    {
        using var writer = PacketWriter.Rent();
        ((Action<PacketWriter>)write)(writer);
        Assert.That(writer.Length, Is.EqualTo(bytes));
    }

    [GameTest]
    public void A_hit_has_its_fields_where_all_look_for_them()
    {
        var bytes = Payload.Of(new HPModifyInfo(1, 2, 3, ExtraEffectType.Blast, isFatalDamage: true, 4, 5, 0)).Bytes;
        // Numbers have their lowest byte first. Three of four bytes, the effect in two, the flag
        // in one and three more of four make the 27 bytes expected above.
        Assert.That(Convert.ToHexString(bytes), Is.EqualTo("010000000200000003000000" + "0300" + "01" + "040000000500000000000000"));
    }
}
