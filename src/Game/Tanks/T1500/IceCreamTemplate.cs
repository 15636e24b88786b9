/*
 * Builds the flying cone as a missile with its model, and adds the icing that it leaves on tanks.
 * Kind joins ConeModel to a factory that makes a new IceCreamMissile at each call, and Build adds
 * the Sticky to what Kind has built.
 */
using Game.Combat.Missiles;
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T1500;

[Resource("1ExplosionObjects/0CommonType/IceCreamMissile")]
sealed class IceCreamTemplate : Template
{
    static readonly MissileKind Kind = new(new ConeModel(), () => new IceCreamMissile());

    protected override SceneObject Build(string name)
    {
        var missile = Kind.Build(name);
        // IceCreamMissile.SlowDown searches its object for this Sticky to cover a victim; without
        // it the victim is slowed but wears nothing.
        missile.Add(new Sticky { Look = Model.Of<IcingModel>(), Seconds = IceCreamMissile.Seconds });
        return missile;
    }

    /// <summary>It flies with its scoops first.</summary>
    sealed class ConeModel : Model
    {
        static readonly Paint Wafer = new(0xD99A4E, 0.1f), Crust = new(0xB87A36, 0.1f), Mint = new(0x9BE3C4, 0.35f), Berry = new(0xF59CB4, 0.35f),
            Cherry = new(0xD8203A, 0.7f);

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            var cone = pen.Along(new(0, 0, -0.75f), Vector3.UnitZ);
            cone.In(Wafer).Lathe(16, (0.04f, 0), (0.24f, 0.8f), (0.27f, 0.82f), (0.27f, 0.92f), (0.2f, 0.94f));
            // The hoops follow the wall of the cone, which widens by 0.25 per unit of height: at
            // 0.14 both have a radius of 0.075, at 0.74 about 0.227 and 0.225.
            for (var i = 0; i < 5; i++)
                cone.In(Crust).Hoop(new(0, 0.14f + 0.15f * i, 0), Vector3.UnitY, 0.075f + 0.038f * i, 0.012f);
            cone.In(Berry).Blob(new(0, 1.02f, 0), new(0.27f, 0.24f, 0.27f), dents: 0.08f);
            cone.In(Mint).Blob(new(0, 1.27f, 0), new(0.22f, 0.2f, 0.22f), dents: 0.08f, seed: 3);
            cone.In(White).Blob(new(0, 1.46f, 0), new(0.14f, 0.08f, 0.14f), dents: 0.3f, seed: 5);
            cone.In(Cherry).Ball(new(0, 1.56f, 0), 0.075f);
            pen.Mark("tail", at: new(0, 0, -0.75f));
        }
    }
}
