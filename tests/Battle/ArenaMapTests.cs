/*
 * Checks how a half-drawn map becomes a whole one: short rows are filled up, and rows, columns and
 * arrows are turned half round.
 */
using Game.Battle.Arenas;
using Game.Battlefield.Scenery;

namespace Tests.Battle;

public sealed class ArenaMapTests
{
    [Test]
    public void The_lower_half_is_the_upper_one_turned_round() => Assert.That(BattleMap.Whole("""
        1<..a
        .^?>
        """).Split('\n'), Is.EqualTo(new[] { "1<..a", ".^?>.", ".<?v.", "a..>1" }));

    /// <summary>
    /// Rows count z from the bottom, so the first of six is z = 5; (0, 5, 90) has its partner at
    /// (2, 0, 270).
    /// </summary>
    [Test]
    public void Things_look_at_each_other_and_ways_lead_back()
    {
        var map = new ArenaMap("...\n.+.\n...") { Ways = new Dictionary<string, string> { ["Belt"] = ">..\n...\n..^" } };
        Assert.That(map.Standing(), Is.EquivalentTo(new Standing[]
        {
            new("Pickups/Plaster", 1, 4, 180), new("Pickups/Plaster", 1, 1),
            new("Belt", 0, 5, 90), new("Belt", 2, 0, 270), new("Belt", 2, 3), new("Belt", 0, 2, 180),
        }));
    }
}
