using Game.Combat;
using Game.Combat.Deaths;
using Game.Combat.Effects;
using Game.Combat.Equipment;
using Game.Combat.Paints;
using Game.Combat.RunningGear;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Strips;
using Game.Combat.Turrets;

namespace Game.Tanks.Kit;

/// <summary>
/// Puts a tank together: its body with what every tank has, and its model on springs. A tank adds what is its own: its model, its body, its skills,
/// and how its turret is armed.
/// </summary>
public abstract class TankTemplate<TModel> : Template where TModel : TankModel, new()
{
    /// <summary>Kilograms for each cubic metre of hull: the heavy shove the light aside.</summary>
    const float Density = 7;

    /// <summary>Metres from which on a hull is a big one.</summary>
    const float BigLength = 3;

    /// <summary>How far guns can be lowered, in degrees: who stands a metre higher must still hit what is right before him.</summary>
    const float Depression = 30;

    /// <summary>Width, height and length of what stands on the deck, without guns: there it can be hit too.</summary>
    protected abstract Vector3 Tower { get; }

    /// <summary>How far the middle of that is before the turret's axis, in metres.</summary>
    protected virtual float TowerPlace => 0;

    protected virtual Sound Engine => TankSounds.Engine;

    /// <param name="stand">The model on its springs, with all its parts.</param>
    protected abstract NetTankBody Body(SceneObject stand);

    /// <summary>What it can do besides firing: the first skill first.</summary>
    /// <param name="stand">The model on its springs, with all its parts and the turret's gun.</param>
    protected virtual Skill[] Skills(SceneObject stand) => [];

    /// <summary>Wires the turret to the parts of the model.</summary>
    /// <param name="turret">The part "turret".</param>
    protected abstract BaseTurret Arm(SceneObject turret);

    /// <summary>Adds what only this tank has.</summary>
    protected virtual void Finish(SceneObject tank) { }

    protected sealed override SceneObject Build(string name)
    {
        var model = Model.Of<TModel>();
        var (hull, stand) = (model.Hull, model.StandInBattle(TeamColors.Own));
        var (body, turret) = (Body(stand), stand.Part("turret"));
        var foot = turret.Position; // it may stand on something that moves too
        var tank = new SceneObject(name, layer: hull.Length > BigLength ? Layer.TankBig : Layer.Tank)
        {
            new NetObject(),
            new Body { Mass = Density * hull.Length * hull.Width * hull.Deck, AngularDrag = 2.5f, CenterOfMass = new(0, 0.25f, 0) },
            new BoxCollider { Center = new(0, hull.Deck / 2, 0), Size = new(hull.Width, hull.Deck, hull.Length), Friction = 0.8f },
            new BoxCollider { Center = foot + new Vector3(0, Tower.Y / 2, TowerPlace), Size = Tower },
            body,
            new TankPropertySetter(),
            new DeadController(),
            new HealthColor(),
            new TeamColors(),
            new BushGhost(),
            new KeyStars(),
            new StepNuts(),
            new TankLanding(),
            new TankWading(),
            stand,
            new("engine") { new SoundSource { Sound = Engine }.As(out var engine), new EngineSound { engineSound = engine }, new GearSound() },
        };
        stand.Add(new SceneObject("shade", at: new(0, 0.03f, 0))
        {
            new Decal { Color = Color.Hex(0x1E1814, 0.6f), Size = new(hull.Width + 0.6f, hull.Length + 0.6f), Softness = 0.55f }.As(out var shade),
            new SimpleProjectorShadow { projector = shade },
        });
        stand.Add(new SceneObject("strip") { new HPProxy(), new StripPlace { TankLength = hull.Length, TankHeight = foot.Y + Tower.Y } });
        turret.Add(Load(Arm(turret), body.tankType));
        foreach (var skill in Skills(stand))
            tank.Add(skill);
        Finish(tank);
        return tank;
    }

    /// <summary>What the gun is until its player or a designer says otherwise.</summary>
    static BaseTurret Load(BaseTurret turret, TankType type)
    {
        var row = TableReader.TankPropertiesTable[(int)type];
        turret.depressionDeg = Depression;
        turret.SetFireCD(row.cd);
        turret.shellDamage.damage = row.base_damage;
        turret.shellType = BaseTankBody.GetTankDefaultShell(type);
        return turret;
    }
}
