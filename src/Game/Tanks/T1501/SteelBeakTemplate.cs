/*
 * Pairs the drawn beak with the T1501PeckCpnt that makes pecks count. The model marks its front
 * end as "tip", and Build passes that part on as the place where shells begin, so the name must be
 * the same in both.
 */
using static Game.Presentation.Paints;

namespace Game.Tanks.T1501;

/// <summary>What a player can put over the beak of the Ostrich.</summary>
[Resource("TankComponent/1501001")]
sealed class SteelBeakTemplate : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Model.Of<SteelBeakModel>().Stand();
        return new(name) { look, new T1501PeckCpnt { enableTankDamage = true, enableBrickDamage = true, shellOriginRoot = look.Part("tip") } };
    }

    sealed class SteelBeakModel : Model
    {
        protected override void Draw(Pen pen)
        {
            // Turns the lathe to run along Z, so the second number of each pair is the distance
            // forwards.
            var sheath = pen.Along(default, Vector3.UnitZ);
            sheath.In(Steel).Lathe(16, (0.15f, 0.14f), (0.155f, 0.18f), (0.11f, 0.4f), (0.1f, 0.56f), (0.115f, 0.6f), (0.115f, 0.66f), (0.06f, 0.66f));
            sheath.In(Brass).At(0, 0.16f, 0).Lathe(16, (0.15f, 0), (0.172f, 0.015f), (0.168f, 0.05f), (0.14f, 0.06f));
            pen.In(Black).Disc(new(0, 0, 0.65f), Vector3.UnitZ, 0.062f, 0.012f, 12);
            // what it breaks blocks with
            pen.In(Steel).Convex(0.006f, new(-0.03f, -0.08f, 0.5f), new(0.03f, -0.08f, 0.5f), new(-0.03f, -0.08f, 0.66f),
                new(0.03f, -0.08f, 0.66f), new(0, -0.22f, 0.72f));
            // Five brass balls, 72 degrees apart, make a full ring around the sheath.
            for (var i = 0; i < 5; i++)
                pen.In(Brass).At(default, turn: new(0, 0, i * 72)).Ball(new(0, 0.135f, 0.3f), 0.018f, 6);
            // Lies at 0.66, level with the sheath's front rim; move both together, or shells start
            // off the mouth.
            pen.Mark("tip", at: new(0, 0, 0.66f));
        }
    }
}
