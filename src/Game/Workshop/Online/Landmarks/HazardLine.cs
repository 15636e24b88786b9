using Game.Battlefield.Belongings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Leads the eye to the middle of a building site, on a round mat whose rays do so, too. One drives over it.</summary>
[Resource("Arenas/HazardLine")]
sealed class HazardLine : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<HazardLineModel>().Stand(),
        new("rays", at: new(0, -0.012f, 0)) { new SunburstModel(0x50CABD, 0x62D3C5, hem: 0x62D3C5).Stand() },
    };
}
