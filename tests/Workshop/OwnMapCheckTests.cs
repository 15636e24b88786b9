/*
 * Runs OwnMapCheck.FaultsOf over small drawn maps and compares the joined faults with a fragment:
 * an empty one demands no fault, any other must occur in a text that starts with the map's file
 * name.
 */
using Game.Data.Checks;
using Game.Data.Workshop;

namespace Tests.Workshop;

public sealed class OwnMapCheckTests
{
    [GameTest]
    [TestCase("E##X", "")]
    [TestCase("E#X#", "not on the right edge")]
    [TestCase("E###", "The entrance or the exit is missing.")]
    [TestCase("E##X  ..o.  .o..", "barrels need a block below them. Oil Barrel 1,2,0")]
    [TestCase("E##X  ....  ..../####  .#..  .#..", "below 1,0,1 hides it")]
    [TestCase("E##X  .k..", "there is no text \"nobody_wrote_this\" for the billboard")]
    public void Whoever_draws_a_map_reads_what_is_wrong_with_it(string drawing, string fault)
    {
        TableReader.UseAuthoredTables();
        // A slash in a case becomes a line break in the drawing.
        var map = MapDrawing.Read($"SinglePlay, number 1; k = billboard: nobody_wrote_this\n{drawing.Replace('/', '\n')}");
        Assert.That(string.Join(' ', OwnMapCheck.FaultsOf("Trial", map)), fault == "" ? Is.Empty : Does.Contain(fault).And.StartsWith("ConstructMap/Trial.txt: "));
    }
}
