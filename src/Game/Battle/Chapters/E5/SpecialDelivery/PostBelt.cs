using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>It carries parcels, and is as white as paper.</summary>
[Resource("Levels/PostBelt")]
sealed class PostBelt : Belt
{
    static readonly Paint Paper = new(0xFFFBF2, 0.05f, glow: 0.1f);

    protected override Model Straight { get; } = new BeltModel { Wood = Paper };
    protected override Model Corner { get; } = new BeltCornerModel { Wood = Paper };
}
