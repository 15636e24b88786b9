/*
 * Makes the flying missile: Kind joins the look from FoolModel to a PuppetMissile, and Build hands
 * the result out. DrawMissile is shared with PuppetTankModel, which draws two smaller ones in the
 * box, so a change of shape shows in both.
 */
using Game.Combat.Missiles;
using static Game.Presentation.Paints;

namespace Game.Tanks.PuppetTank;

/// <summary>A missile with a fool's cap.</summary>
[Resource("1ExplosionObjects/0CommonType/PuppetMissile")]
sealed class PuppetMissileTemplate : Template
{
    static readonly MissileKind Kind = new(new FoolModel(), static () => new PuppetMissile());

    protected override SceneObject Build(string name) => Kind.Build(name);

    /// <summary>Draws it around its middle, nose to +z.</summary>
    public static void DrawMissile(Pen pen, float length, float radius)
    {
        pen.Missile(new(0, 0, -length * 0.6f), Vector3.UnitZ, length, radius, new(0xB05CFF, 0.35f));
        // Scaled by the radius, so the horns are measured in radii: at 0.13 a bell hangs 2.1 *
        // 0.13 = 0.273 from the axis.
        var cap = pen.At(new(0, 0, length * 0.4f - radius * 2.6f), scale: radius);
        for (var i = 0; i < 3; i++)
        {
            var horn = cap.At(default, turn: new(0, 0, 120 * i));
            horn.In(i == 1 ? Yellow : new(0xB05CFF, 0.35f)).Taper(0.55f, 0.12f, 8, new(0, 0.8f, 0.2f), new(0, 1.7f, -0.2f), new(0, 2.1f, -1.3f));
            horn.In(Brass).Ball(new(0, 2.1f, -1.5f), 0.36f, 8);
        }
    }

    sealed class FoolModel : Model
    {
        const float Length = 1.05f;

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            DrawMissile(pen, Length, radius: 0.13f);
            // The same point at which DrawMissile begins the body, -0.6 * 1.05 = -0.63; change
            // both together.
            pen.Mark("tail", at: new(0, 0, -Length * 0.6f));
        }
    }
}
