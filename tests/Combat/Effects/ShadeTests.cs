/*
 * Builds a tank with a projected shade below it and reads where the decal lies, how far it reaches
 * and whether it is drawn. The picture quality is switched first; then the tank is moved past a
 * bush that hides it.
 */
using Game.Combat.Effects;
using Game.Combat.Paints;
using Game.Combat.Surroundings;
using Game.Presentation;

namespace Tests.Combat.Effects;

/// <summary>The shade below a tank.</summary>
public sealed class ShadeTests
{
    [GameTest]
    public void It_falls_on_the_ground_in_plain_pictures_alone_and_hides_with_its_tank()
    {
        QualityController.SetBaseSystemQuality(0);
        var shade = new Decal();
        var tank = Place(new("tank") { new HealthColor(), new("shade") { shade, new SimpleProjectorShadow { projector = shade } } });
        Frames(2);
        Assert.That(shade.Reach, Is.EqualTo(20));
        Assert.That(Vector3.Dot(shade.Object.Position, Daylight.Current.ToSun), Is.LessThan(-0.2f), "away from the sun");
        QualityController.SetBaseSystemQuality(2);
        Assert.That((shade.Reach, shade.Object.LocalPosition), Is.EqualTo(((float?)null, Vector3.Zero)), "there, the sun draws a real one");

        Place(new("bushes") { new BushReginController(), new("bush", at: new(10, 0, 0), scale: new(4, 2, 4)) });
        // The bush covers x from 8 to 12, so the tank stands before, in and behind it, and the
        // shade must come back.
        foreach (var (x, isSeen) in new[] { (0, true), (10, false), (20, true) })
        {
            tank.Position = new(x, 0, 0);
            Frames(20);
            Assert.That((x, shade.IsEnabled), Is.EqualTo((x, isSeen)));
        }
    }
}
