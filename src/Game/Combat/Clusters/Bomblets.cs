using Game.Combat.Projectiles;

namespace Game.Combat.Clusters;

/// <summary>Makes the small bombs that carriers are loaded with.</summary>
static class Bomblets
{
    const float Radius = 0.13f;

    static readonly Model[] Eggs = [.. new uint[] { 0xFFF8EA, 0x7CC8F0, 0xFFCB2E, 0xF59CB4 }.Select(rgb => new EggModel(new(rgb, 0.4f)))];

    /// <summary>
    /// Where they begin. The farther out, the farther they fly: who stands still below is met by the first three, and who runs has four around him.
    /// </summary>
    static readonly Vector3[] Places = [default, new(0.2f, 0, 0), new(-0.2f, 0, 0), new(0.35f, 0.35f, 0), new(0.35f, -0.35f, 0), new(-0.35f, 0.35f, 0), new(-0.35f, -0.35f, 0)];

    /// <param name="spread">How far they fly apart; less for a carrier that throws them fast.</param>
    public static SceneObject[] Handful(float spread = 1) => [.. Places.Select((place, i) => new SceneObject("egg", at: place * spread)
    {
        new Body { IsProjectile = true, HasGravity = false },
        new SphereCollider { Radius = Radius },
        new("look", out var look, active: false) { new SmoothMotion(), Eggs[i % Eggs.Length].Stand() }, // the garage shows the carrier alone
        new SubExplosionObject { render = look, damage = { isAreaDamage = true, range = 1.9f, range_force = 4 } },
        new AccelateForce(),
    })];

    sealed class EggModel(Paint paint) : Model
    {
        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen) => pen.In(paint).Blob(default, new(Radius, Radius, Radius * 1.35f), dents: 0);
    }
}
