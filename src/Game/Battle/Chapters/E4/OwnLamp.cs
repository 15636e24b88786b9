using Game.Combat;
using Game.Combat.Surroundings;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// Hangs above the player wherever he drives, and lights the floor around him: he finds his tank in the dark, and nobody else sees it. Where he begins, other light
/// falls on the floor, and under a pillow it is dark. It goes out with him, and on again when he comes back.
/// </summary>
sealed class OwnLamp : VComponent
{
    /// <summary>Metres.</summary>
    const float Height = 3;

    /// <summary>Metres from where he begins: there its light on the floor appears, and there it is all there.</summary>
    const float Near = 1.5f, Away = 5;

    /// <summary>How quickly it goes out and on again, as a share in each second.</summary>
    const float Change = 7;

    static readonly Color Warm = Color.Hex(0xFFD9A0), Yellow = Color.Hex(0xFFEB92, 0.85f);

    readonly Decal pool = new() { Size = new(8.4f), Softness = 0.4f, Squareness = 0, Reach = 4 };
    float strength;
    Vector3? start;

    protected override void OnCreate()
    {
        Object.Add(new SceneObject("lamp", at: new(0, Height, 0)) { new PointLight { Color = Warm, Strength = 2, Radius = 8 } });
        Object.Add(new SceneObject("pool") { pool });
    }

    protected override void OnLateUpdate()
    {
        if (BaseCampObject.localCampObject is not NetTankBody { Object.Position: var place } player)
            return;
        Object.Position = place;
        start ??= place;
        var wanted = player.hp <= 0 || BushReginController.CheckInBush(place) ? 0 : Ease.Between(Near, Away, Vector3.Distance(place, start.Value));
        strength += (wanted - strength) * Math.Min(1, Change * Time.Delta);
        pool.Color = Yellow.Fade(strength);
    }
}
