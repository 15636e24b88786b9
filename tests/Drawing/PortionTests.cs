/*
 * Checks a box whose fill goes round its middle, by drawing it into a Darkroom picture and reading
 * colours back. For several amounts it samples a ring of points and compares each with the share
 * of the circle that should be covered.
 */
namespace Tests.Drawing;

public class PortionTests
{
    /// <summary>As the clock shows how much of its gun a player has loaded.</summary>
    [GameTest]
    public void What_fills_up_round_its_middle_does_so_clockwise_from_the_top()
    {
        const int Directions = 16;
        using var room = new Darkroom();
        var size = new Vector2(Darkroom.Width, Darkroom.Height);
        var box = new Box(new() { Top = new(1, 0, 0) }) { FillFrom = FillFrom.Round };
        Scene.Active.Add(new UiObject("canvas") { new Canvas { ReferenceSize = size }, new("cake", size: new(100)) { box } });
        foreach (var part in new[] { 0.1f, 0.3f, 0.5f, 0.6f, 0.9f, 1 })
        {
            box.FillAmount = part;
            room.Shoot();
            for (var i = 0; i < Directions; i++)
            {
                // The half step keeps samples off the edges of the fill: 0.3 covers ways 0.03 to
                // 0.28, which are five of 16.
                var way = (i + 0.5f) / Directions;
                var (sine, cosine) = MathF.SinCos(way * MathF.Tau);
                Assert.That(room.At(size / 2 + new Vector2(sine, cosine) * 40).G < 0.3f, Is.EqualTo(way < part), $"{part} filled, {way} of the way round");
            }
        }
    }
}
