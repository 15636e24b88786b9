using Game.Combat.Projectiles;

namespace Game.Combat.Clusters;

/// <summary>Makes the small bombs that carriers are loaded with.</summary>
static class Bomblets
{
    const float Radius = 0.13f;

    static readonly Model[] Eggs = [.. new uint[] { 0xFFF8EA, 0x7CC8F0, 0xFFCB2E, 0xF59CB4 }.Select(rgb => new EggModel(new(rgb, 0.4f)))];

    /// <summary>Some that fly apart to all sides.</summary>
    /// <param name="radius">Of the circle in which they begin, in metres.</param>
    public static SceneObject[] Ring(int count, float radius) => [.. Enumerable.Range(0, count).Select(i =>
    {
        var (sine, cosine) = MathF.SinCos(MathF.Tau * i / count);
        return new SceneObject("egg", at: new Vector3(cosine, sine, 0) * radius)
        {
            new Body { IsProjectile = true, HasGravity = false },
            new SphereCollider { Radius = Radius },
            new SubExplosionObject { damage = { isAreaDamage = true, range = 1.8f, range_force = 4 } },
            new AccelateForce(),
            new("look") { new SmoothMotion(), Eggs[i % Eggs.Length].Stand() },
        };
    })];

    sealed class EggModel(Paint paint) : Model
    {
        protected override void Draw(Pen pen) => pen.In(paint).Blob(default, new(Radius, Radius, Radius * 1.35f), dents: 0);
    }
}
