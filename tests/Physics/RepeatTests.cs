/*
 * Checks that the simulation is deterministic by running the same fight on two threads at once and
 * comparing the final states as text. Each thread makes its own Application, which Fight reaches
 * through the static shortcuts, so state shared between worlds could show up as a difference.
 */
namespace Tests.Physics;

public sealed class RepeatTests
{
    [GameTest]
    public void Two_worlds_side_by_side_run_alike_to_the_last_bit()
    {
        var results = new string[2];
        var threads = Array.ConvertAll([0, 1], index => new Thread(() =>
        {
            using var application = new Application();
            results[index] = Fight();
        }));
        Array.ForEach(threads, thread => thread.Start());
        Array.ForEach(threads, thread => thread.Join());
        Assert.That(results[0], Is.EqualTo(results[1]));
    }

    /// <summary>Crates are shot at and blown up between driving tanks.</summary>
    static string Fight()
    {
        Toys.Floor();
        var random = new Random(7);
        // ToArray builds the crates once. A lazy query would place 60 new ones at each
        // enumeration.
        var crates = Enumerable.Range(0, 60).Select(i => Toys.Crate(new(random.NextSingle() * 5, 0.3f + 0.6f * i, random.NextSingle() * 5), 0.5f)).ToArray();
        var tanks = Enumerable.Range(0, 3).Select(i => Toys.Tank(new(-4, 0.5f, 3 * i), 90)).ToArray();
        for (var step = 0; step < 400; step++)
        {
            foreach (var tank in tanks)
            {
                tank.Object.Rotation *= Space.Turn(0, 0.5f);
                tank.Move(tank.Object.Forward * 0.08f);
            }
            // Blasts come at steps 99, 199, 299 and 399, the last with a single frame to act.
            if (step % 100 == 99)
                foreach (var body in crates.Concat(tanks))
                    body.AddExplosion(new(2, 0, 2), radius: 6, speed: 12, lift: 2);
            Frames();
        }
        // R writes each float so that it reads back unchanged, so a difference in the last bit
        // changes the text.
        return string.Join("\n", crates.Concat(tanks).Select(body => $"{body.Object.Position:R} {body.Velocity:R}"));
    }
}
