using Game.Tanks.Kit;

namespace Game.Garage.Home;

/// <summary>The tanks that the player has, side by side, the newest three in front of him.</summary>
sealed class TankParade : Component
{
    const int Most = 3;

    /// <summary>Metres between two.</summary>
    const float Gap = 3;

    protected override void OnCreate()
    {
        var models = Model.All<TankModel>().ToDictionary(model => model.Pieces[0].Name);
        var own = PlayerData.Singleton.GetAllTankData().Keys.Select(id => $"{(TankType)id}").Where(models.ContainsKey).TakeLast(Most).ToList();
        for (var i = 0; i < own.Count; i++)
            Object.Add(Stand(own[i], models[own[i]], (i - (own.Count - 1) / 2f) * Gap));
    }

    static SceneObject Stand(string name, TankModel model, float x) => new(name, at: new(x, 0, 0), turn: new(0, 200 - 8 * x, 0))
    {
        model.Stand(Color.Hex(0xE5482F)),
    };
}
