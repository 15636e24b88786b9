using Game.Garage.Store.Goods;

namespace Game.Garage.Days.Train;

/// <summary>The engine, its wagons "wagon0" to "wagon6", and what they carry: "parcel0" to "parcel6". They are seen from the side, on their way to the left.</summary>
[Resource("11Days/Train")]
sealed class TrainToys : TemplateTable<(Model Model, float Yaw)>
{
    public const string Root = "11Days/Train/";

    /// <summary>Degrees from how the <see cref="Showcase.Photographer"/> turns things.</summary>
    const float Left = 70;

    static readonly uint[] Paint = [0x2E7FE0, 0xF6B93B, 0x52A865, 0xE5482F, 0x8A5BD6, 0x2EB5C0, 0xF08A2E], Paper = [0xE5482F, 0x2E7FE0, 0x8A5BD6, 0x52A865, 0xF08A2E, 0xE65FA0, 0xF2F0E6];

    protected override IReadOnlyDictionary<string, (Model, float)> Rows { get; } = new Dictionary<string, (Model, float)>(Enumerable.Range(0, NetNewPlayerGiftModule.Gifts).SelectMany(static i => new[]
    {
        KeyValuePair.Create($"wagon{i}", ((Model)new WagonModel(Paint[i]), Left)),
        KeyValuePair.Create($"parcel{i}", ((Model)new ParcelModel(i == NetNewPlayerGiftModule.Gifts - 1 ? 3 : 1, Paper[i]), 12f)),
    }))
    {
        ["engine"] = (new EngineModel(), Left),
    };

    protected override SceneObject Build(string name, (Model Model, float Yaw) row)
    {
        var toy = row.Model.Stand();
        toy.LocalRotation = Space.Turn(0, row.Yaw);
        return new(name) { toy };
    }
}
