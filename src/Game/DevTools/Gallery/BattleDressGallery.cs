using Game.Combat;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>
/// The tanks as they fight: half of them against the others. They are seen as in a battle, or from farther off if there are many. They all fire one second
/// after the scene, and again and again. In "Gallery/OtherForms", those that can be something else are that; after nine seconds the last smoke is gone.
/// </summary>
[Resource("Gallery/BattleDress"), Resource("Gallery/OtherForms")]
sealed class BattleDressGallery : Template
{
    const int Columns = 5;

    protected override SceneObject Build(string name)
    {
        var types = Enum.GetValues<TankType>().Where(type => Has($"0Tanks/{type}")).ToArray();
        var view = new Vector3(0, 11.8f, -5.5f) * MathF.Max(1, MathF.Ceiling((float)types.Length / Columns) / 3);
        return new(name)
        {
            Skirmish.On(Skirmish.Meadow),
            new("camera", at: view, turn: new(65, 0, 0)) { new Camera { Miniature = 0.2f } },
            Draft("System/HealthStrips"),
            types.Select((type, i) => Place(type, i, types.Length, name == "OtherForms")),
        };
    }

    static SceneObject Place(TankType type, int number, int count, bool isOther)
    {
        var (column, row, rows) = (number % Columns, number / Columns, (count - 1) / Columns);
        var tank = Skirmish.Tank(type, team: 1 + column % 2, at: new(4.4f * (column - Columns / 2), 0, 4.1f * (rows / 2f - row)), turn: 35);
        tank.Add(new Salute { IsOther = isOther });
        return tank;
    }

    /// <summary>Fires into the air in front of it.</summary>
    sealed class Salute : Component
    {
        public required bool IsOther { get; init; }

        protected override void OnStart() => Run(IsOther ? Change() : Fire());

        IEnumerator<Wait> Fire()
        {
            yield return Wait.Seconds(1);
            while (Object.Get<NetTankBody>().turret is { } turret)
            {
                turret.RequestFireAt(Object.PointToWorld(new(0, 0.8f, 8)));
                yield return Wait.Seconds(5);
            }
        }

        IEnumerator<Wait> Change()
        {
            var (tank, place) = (Object.Get<NetTankBody>(), Object.Position);
            yield return Wait.Seconds(0.1f);
            if (tank.ApplyDamageHpLimitRange.min == 0)
            {
                tank.SkillAt(0)?.Use(new(Screen.Size.X / 2, Screen.Size.Y * 0.7f));
                yield break;
            }
            tank.SerAPI_ApplyDamage(new() { damage = 10_000 }, null); // it has another life
            yield return Wait.Seconds(2);
            tank.ChangePosition(place);
        }
    }
}
