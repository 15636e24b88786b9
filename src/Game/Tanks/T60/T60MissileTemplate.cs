/*
 * Builds the missile from a MissileKind, which joins the candy model to a T60Missile, and adds a
 * Sticky to the result. T60Missile looks for that Sticky on its own object and lets it cover each
 * tank whose turning it has limited; both take the same Seconds.
 */
using Game.Combat.Missiles;
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T60;

[Resource("1ExplosionObjects/0CommonType/T60Missile")]
sealed class T60MissileTemplate : Template
{
    static readonly MissileKind Kind = new(new CandyModel(), () => new T60Missile());

    protected override SceneObject Build(string name)
    {
        var missile = Kind.Build(name);
        missile.Add(new Sticky { Look = Model.Of<GumModel>(), Seconds = T60Missile.Seconds });
        return missile;
    }

    /// <summary>A sweet in its wrapper, which is twisted at both ends.</summary>
    sealed class CandyModel : Model
    {
        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            // Moves the start back by 0.5, so the profile from 0 to 0.86 lies between -0.5 and
            // 0.36, and the mark "tail" sits at its rear end.
            var sweet = pen.Along(new(0, 0, -0.5f), Vector3.UnitZ);
            // Five waves round the axis scale the radius between 0.82 and 1.18, which pleats the
            // paper.
            sweet.In(White).Lathe(10, static (angle, _) => 1 + 0.18f * MathF.Sin(5 * angle), (0.2f, 0), (0.05f, 0.2f));
            sweet.In(Pink).Lathe(16, (0.05f, 0.2f), (0.17f, 0.3f), (0.19f, 0.45f), (0.17f, 0.6f), (0.05f, 0.7f));
            sweet.In(White).Lathe(16, (0.186f, 0.38f), (0.198f, 0.45f), (0.186f, 0.52f));
            sweet.In(White).Lathe(10, static (angle, _) => 1 + 0.18f * MathF.Sin(5 * angle), (0.05f, 0.7f), (0.17f, 0.86f), (0, 0.84f));
            pen.Mark("tail", at: new(0, 0, -0.5f));
        }
    }
}
