using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Presentation.Effects;
using Game.Tanks.T61;

namespace Game.DevTools.Gallery;

/// <summary>A tank in a pond becomes a boat one second after the scene. From 2.6 s on it rows: ahead, on its right side, on its left, and back.</summary>
[Resource("Gallery/Rowing")]
sealed class RowingGallery : TemplateTable<SceneObject>
{
    static readonly BattleMap Map = new("............\n.~~~~~~~~~~.\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n.~~~~~~~~~~.\n............");

    protected override IReadOnlyDictionary<string, SceneObject> Rows => new Dictionary<string, SceneObject>
    {
        ["Near"] = new("camera", at: new(0, 3.6f, -6), turn: new(28, 0, 0)) { new Camera { FieldOfView = 40 } },
        ["Far"] = new("camera", at: new(0, 11.8f, -5.5f), turn: new(65, 0, 0)) { new Camera { Miniature = 0.2f } },
    };

    protected override SceneObject Build(string name, SceneObject camera)
    {
        var tank = Template.Draft("0Tanks/T61");
        tank.LocalRotation = Space.Turn(0, 215);
        (tank.Get<NetTankBody>().teamID, tank.Get<NetTankBody>().invincible) = (1, false);
        tank.Add(new Rower());
        return new(name)
        {
            Map.Build(),
            new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager(), new TimeCDController() },
            new FXPoolController(),
            camera,
            tank,
        };
    }

    sealed class Rower : Component
    {
        static readonly float[] Sides = [0, 90, -90, 180];

        protected override void OnCreate()
        {
            BaseCampObject.localTeamID = 1;
            if (Network.Role == Role.Offline)
                Network.StartServer();
        }

        protected override void OnStart() => Run(Row());

        IEnumerator<Wait> Row()
        {
            yield return Wait.Seconds(1);
            Object.Get<T61Tank>().ActivateFirstSkill(default);
            yield return Wait.Seconds(1.6f);
            for (var i = 0; ; i++)
            {
                Object.Get<Rowing>().Paddle(Object.PointToWorld(Vector3.Transform(new(0, 0, 3), Space.Turn(0, Sides[i % Sides.Length]))));
                yield return Wait.Seconds(1.04f);
            }
        }
    }
}
