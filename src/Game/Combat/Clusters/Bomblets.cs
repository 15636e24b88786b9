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
    public static SceneObject[] Handful(float spread = 1) =>
        [.. Places.Select((place, i) => Make(place * spread, Eggs[i % Eggs.Length], static look => new SubExplosionObject { render = look }))];

    /// <param name="at">Where it begins, as its carrier sees it.</param>
    /// <param name="bomb">Makes what flies it from what is seen of it.</param>
    public static SceneObject Make(Vector3 at, Model model, Func<SceneObject, SubExplosionObject> bomb)
    {
        var look = new SceneObject("look", active: false) { new SmoothMotion(), model.Stand() }; // the garage shows the carrier alone
        var made = bomb(look);
        (made.damage.isAreaDamage, made.damage.range, made.damage.range_force) = (true, 1.9f, 4);
        return new("bomb", at)
        {
            new Body { IsProjectile = true, HasGravity = false },
            new SphereCollider { Radius = Radius },
            look,
            made,
            new AccelateForce(),
        };
    }

    sealed class EggModel(Paint paint) : Model
    {
        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen) => pen.In(paint).Blob(default, new(Radius, Radius, Radius * 1.35f), dents: 0);
    }
}
