/*
 * Builds the thrown basketball: a solid sphere that carries the bomb's behaviour, with a larger
 * drawn ball as its child. Both take their size from the same radius.
 */
using Game.Combat.Projectiles;

namespace Game.Combat.Bombs;

[Resource("1ExplosionObjects/0CommonType/BasketBallBomb")]
sealed class BasketBallTemplate : Template
{
    const float Radius = 0.19f;

    /// <summary>How many times as large it looks: one must see it from above the battlefield.</summary>
    const float Seen = 1.45f;

    /// <summary>
    /// Only the child is scaled, so the ball looks 0.19 * 1.45 = 0.28 m in radius but still
    /// collides at 0.19 m.
    /// </summary>
    protected override SceneObject Build(string name) => new(name, layer: Layer.TankShell)
    {
        new NetObject(),
        new Body { Mass = 0.3f, HasGravity = false },
        new SphereCollider { Radius = Radius, Bounciness = 1.3f },
        new BasketBallBomb { damage = new() { dontHurtSelf = true } }, // it may roll back to who has thrown it
        new AccelateForce(),
        new ShellPropertySetter(),
        new("look", scale: new(Seen)) { new SmoothMotion(), Model.Of<BasketballModel>().Stand() },
    };

    sealed class BasketballModel : Model
    {
        static readonly Paint Leather = new(0xF07A24, 0.15f), Seam = new(0x2A1C16, 0.1f);

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            pen.In(Leather).Blob(default, new(Radius), fineness: 3, dents: 0);
            foreach (var axis in new Vector3[] { Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ })
                pen.In(Seam).Hoop(default, axis, Radius, 0.009f);
            // At 0.62 of the radius from the centre, a sphere's cross-section has sqrt(1 - 0.62 *
            // 0.62) = 0.785 of its radius. Change both numbers together, or these seams sink in or
            // stand off.
            foreach (var side in new[] { -1, 1 })
                pen.In(Seam).Hoop(new(side * Radius * 0.62f, 0, 0), Vector3.UnitX, Radius * 0.785f, 0.009f);
        }
    }
}
