using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>The tongue of a hippo is a belt, too.</summary>
[Resource("Levels/Tongue")]
class Tongue : Belt
{
    protected override Model Straight => Model.Of<TongueModel>();
    protected override Model Corner => Model.Of<TongueCornerModel>();
}
