using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A pig of china, as large as a hut, and its piglets. Nobody has ever got one open.</summary>
[Resource("Arenas/PiggyBank")]
sealed class PiggyBank : TemplateTable<float>
{
    protected override IReadOnlyDictionary<string, float> Rows => new Dictionary<string, float> { ["Large"] = 1, ["Small"] = 0.45f };

    protected override SceneObject Build(string name, float size)
    {
        var look = Model.Of<PiggyBankModel>().Stand();
        look.LocalScale = new(size);
        return new(name) { new Obstacle { Size = new Vector3(3.6f, 4.4f, 5) * size }, look };
    }
}
