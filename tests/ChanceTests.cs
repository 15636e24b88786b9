/*
 * Checks the draws of `Chance` by replacing its `Source`, first with fixed values and then with a
 * seeded generator.
 */
namespace Tests;

public class ChanceTests
{
    [GameTest]
    public void Both_ends_are_included_and_a_test_can_decide()
    {
        var drawn = new List<(float, float, int, char)>();
        foreach (var luck in (double[])[0, 0.5, 1])
        {
            Chance.Source = () => luck;
            drawn.Add((Chance.Next(), Chance.Between(-2f, 2), Chance.Between(1, 6), Chance.Of("abc".ToCharArray())));
        }
        // For whole numbers 0.5 gives 1 + 0.5 * 6 = 4, and a draw of 1 must stay at 6 instead of
        // reaching 7.
        Assert.That(drawn, Is.EqualTo(new[] { (0f, -2f, 1, 'a'), (0.5f, 0f, 4, 'b'), (1f, 2f, 6, 'c') }));
    }

    [GameTest]
    public void Every_face_of_a_die_is_as_likely_as_the_others()
    {
        Chance.Source = new Random(7).NextDouble;
        var faces = new int[6];
        for (var i = 0; i < 60_000; i++)
            faces[Chance.Between(1, 6) - 1]++;
        Assert.That(faces, Is.All.InRange(9_500, 10_500));
    }
}
