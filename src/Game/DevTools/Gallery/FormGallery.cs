using Game.Combat;
using Game.Combat.Skills;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>
/// All tanks that change their shape, seen as in a battle: each twice, and the one on the right does it one second after the scene. Usual tanks stand above
/// them, for comparison.
/// </summary>
[Resource("Gallery/Forms")]
sealed class FormGallery : Template
{
    const int Columns = 6;

    /// <summary>Metres between two.</summary>
    const float Across = 3, Along = 3.9f;

    static readonly TankType[] Usual = [TankType.E1, TankType.E3, TankType.E8, TankType.E9, TankType.E11, TankType.E100];

    protected override SceneObject Build(string name)
    {
        var changing = Enum.GetValues<TankType>().Where(static type => Has($"0Tanks/{type}")
            && Draft($"0Tanks/{type}").FindBelow<Folding>() is { ComesHome: false }).SelectMany(static type => new[] { (type, false), (type, true) });
        return new(name)
        {
            Skirmish.On(Skirmish.Meadow),
            Skirmish.View(),
            Usual.Select(static type => (type, false)).Concat(changing).Select(static (tank, i) => Place(tank.type, tank.Item2, i)),
        };
    }

    static SceneObject Place(TankType type, bool changes, int number)
    {
        var place = new Vector3(Across * (number % Columns - (Columns - 1) / 2f), 0, Along * (1 - number / Columns));
        var tank = Skirmish.Tank(type, team: 1 + number / Columns % 2, place, turn: 20);
        if (changes)
            tank.Add(new Changing());
        return tank;
    }

    sealed class Changing : Component
    {
        protected override void OnStart() => After(1, () => Object.Get<NetTankBody>().SkillAt(0)!.Use(Screen.Size / 2));
    }
}
