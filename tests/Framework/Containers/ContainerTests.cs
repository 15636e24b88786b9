/*
 * Checks small containers and value types: BetterList with its exposed buffer, the list pool, the
 * weighted random choice, and the text forms of a few values. ListOf and Read turn strings into a
 * list and back, so contents can be compared as one word. The tests marked GameTest use the pool,
 * Chance or the journal; the others touch plain objects.
 */
namespace Tests.Framework.Containers;

public class ContainerTests
{
    static BetterList<string> ListOf(params string[] items)
    {
        var list = new BetterList<string>();
        foreach (var item in items)
            list.Add(item);
        return list;
    }

    static string Read(BetterList<string> list)
    {
        var text = "";
        foreach (var item in list)
            text += item;
        return text;
    }

    [Test]
    public void A_list_doubles_its_room_and_hands_out_its_own_array()
    {
        var list = ListOf("a");
        Assert.That(list.buffer!, Has.Length.EqualTo(32));
        // The first Add has made room for 32; the loop brings the count to 33 and so doubles the
        // room.
        for (var i = 1; i < 33; i++)
            list.Add("b");
        Assert.That(list.buffer!, Has.Length.EqualTo(64));
        // ToArray cuts the buffer to the 33 items and returns it, so the caller shares the array
        // with the list until an Add needs more room.
        var array = list.ToArray();
        Assert.That((array!.Length, ReferenceEquals(array, list.buffer)), Is.EqualTo((33, true)));
        list.Add("c");
        Assert.That((list.size, list[33]), Is.EqualTo((34, "c")));
        // Clear resets the size and leaves the buffer filled. The indexer does not check the size,
        // so the old item can still be read.
        list.Clear();
        Assert.That((list.size, list.buffer == null, list[33]), Is.EqualTo((0, false, "c")));
        Assert.That(list.ToArray(), Is.Null);
    }

    [Test]
    public void Items_go_in_and_out_anywhere()
    {
        var list = ListOf("b", "d");
        list.Insert(0, "a");
        list.Insert(2, "c");
        list.Insert(9, "e");
        list.Insert(-1, "f");
        Assert.That(Read(list), Is.EqualTo("abcdef"));
        Assert.That((list.Remove("c"), list.Remove("x"), list.IndexOf("d"), list.Contains("c")), Is.EqualTo((true, false, 2, false)));
        list.RemoveAt(7);
        list.RemoveAt(0);
        // The operands run from left to right, so Pop has taken f before the list is read; the
        // slot it left is null.
        Assert.That((list.Pop(), Read(list), list.buffer![3]), Is.EqualTo(("f", "bde", default(string))));
        list.Release();
        Assert.That((list.Pop(), list.IndexOf("b"), Read(list)), Is.EqualTo((default(string), -1, "")));
        Assert.That(() => list[0], Throws.InstanceOf<IndexOutOfRangeException>());
    }

    [Test]
    public void Sorting_keeps_equals_in_order_and_compares_an_ordered_list_once()
    {
        var list = ListOf("b1", "a1", "c1", "a2", "b2", "a3");
        list.Sort((one, other) => one[0] - other[0]);
        Assert.That(Read(list), Is.EqualTo("a1a2a3b1b2c1"));
        var comparisons = 0;
        list.Sort((one, other) =>
        {
            comparisons++;
            return one[0] - other[0];
        });
        // Six items already in order need one comparison per neighbouring pair.
        Assert.That(comparisons, Is.EqualTo(5));
    }

    [GameTest]
    public void A_lent_list_comes_back_empty_also_after_a_failure()
    {
        List<int>? lent = null;
        Assert.That(() =>
        {
            using var _ = VListPool<int>.Rent(out lent);
            lent.Add(1);
            throw new InvalidOperationException();
        }, Throws.InvalidOperationException);
        Assert.That(VListPool<int>.Get(), Is.SameAs(lent).And.Empty);
        Assert.That(VListPool<int>.Get(), Is.Not.SameAs(lent));
    }

    [GameTest]
    public void Chance_follows_the_weights()
    {
        var factory = new RandomActionFactory<string>();
        factory.DoRandomAction("nothing");
        factory.AddAction(1, word => Probe.Write($"{word}1"));
        factory.AddAction(3, word => Probe.Write($"{word}3"));
        // Weights 1 and 3 give the first action a quarter of the range. The border lies a little
        // above 0.25, between 0.25005 and 0.25015.
        foreach (var share in new[] { 0, 0.25005, 0.25015, 1 })
        {
            Chance.Source = () => share;
            factory.DoRandomAction("w");
        }
        AssertJournal("w1 w1 w3 w3");
        factory.Clear();
        factory.AddAction(0, _ => Probe.Write("first"));
        factory.AddAction(0, _ => Probe.Write("second"));
        // With weights of zero the first action wins, even though Chance.Source still returns 1
        // from the loop.
        factory.DoRandomAction("");
        AssertJournal("first");
    }

    [Test]
    public void Small_values()
    {
        var (block, one) = (new XYZPos(1, 2, 3), new XYZPos(1, 1, 1));
        Assert.That((block + one, block - one), Is.EqualTo((new XYZPos(2, 3, 4), new XYZPos(0, 1, 2))));
        Assert.That(JsonValue.From(new XYZPos(1, 2, 3)).ToJson(), Is.EqualTo("{\"x\":1,\"y\":2,\"z\":3}"));
        Assert.That(new KVPair<int, string>(1, "a").ToString(), Is.EqualTo("[1], [a]"));
        // A member without the attribute, an undefined number and null give null alike.
        Assert.That(new Enum?[] { Named.Yes, Named.No, (Named)9, null }.Select(EnumNameAttribute.Get), Is.EqualTo(new[] { "Ja", null, null, null }));
    }

    enum Named
    {
        [EnumName("Ja")] Yes,
        No,
    }
}
