using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>The tongue of a hippo is a belt, too.</summary>
[Resource("Levels/Tongue")]
sealed class Tongue : Belt
{
    static readonly Paint Rim = new(0xF0628E, 0.25f, glow: 0.1f);

    public static readonly BeltPaints Paints = new(Rim, Rim, new(0xFF84AC, 0.2f, glow: 0.15f), new(0xFFF4F0, 0.1f, glow: 0.3f), new(0xF0628E, 0.1f, glow: 0.1f));

    protected override Model Straight => Model.Of<TongueModel>();
    protected override Model Corner => Model.Of<TongueCornerModel>();
}
