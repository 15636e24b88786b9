namespace Game.Battlefield.Props;

/// <summary>Somebody has put barrels of powder around a lamp, and they are full to the brim. Only players can set them off.</summary>
[Resource("Props/PowderLamp")]
sealed class PowderLamp : Template
{
    /// <summary>How far aside the barrels stand, in metres.</summary>
    const float Aside = 1.15f;

    /// <summary>What one of them does to everybody within so many metres.</summary>
    const int Damage = 900;

    /// <inheritdoc cref="Damage"/>
    const float Range = 7.5f;

    protected override SceneObject Build(string name) => new(name)
    {
        Draft("Props/PaperLamp"),
        new SpiltPowder(),
        new("powder", at: new(0, 0.03f, 0)) { new Decal { Color = Color.Hex(0x2A2420, 0.62f), Size = new(2 * SpiltPowder.Reach), Softness = 0.35f, Roughness = 0.7f } },
        from x in new[] { -1, 1 } from z in new[] { -1, 1 } select Barrel(new(x * Aside, 0, z * Aside)),
    };

    static SceneObject Barrel(Vector3 place)
    {
        var barrel = Draft("Props/Barrel");
        barrel.LocalPosition = place;
        var powder = barrel.Get<NetExplosionBarrel>();
        (powder.HeedsPlayersOnly, powder.damage.damage, powder.damage.range) = (true, Damage, Range);
        return barrel;
    }
}
