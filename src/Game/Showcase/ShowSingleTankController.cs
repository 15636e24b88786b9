using Game.Combat.Equipment;
using Game.Combat.Paints;
using Game.Combat.Skills;
using Game.Tanks.Kit;

namespace Game.Showcase;

/// <summary>The stand in the player's home. The tank on it is the one that he looks at and, if he has it, the one in which he goes to battle.</summary>
public sealed class ShowSingleTankController : VComponent
{
    /// <summary>Metres. Longer tanks are shown smaller than they are, or they would not fit on the stand; but still larger than the others.</summary>
    const float UsualLength = 2.1f, Shrinking = 0.7f;

    readonly Dictionary<TankType, SceneObject> pool = [];
    SceneObject? currentTank;

    [ThreadStatic] static TankType? currentTankType;

    /// <summary>Another tank has been chosen; see <see cref="CurrentTankType"/>.</summary>
    [field: ThreadStatic] public static event Action? onTankChanged;

    /// <summary>That of the home scene, or null elsewhere.</summary>
    [field: ThreadStatic] public static ShowSingleTankController? instance { get => field.Alive(); private set; }

    /// <summary>All tanks of this version of the game, whoever has them.</summary>
    [field: ThreadStatic]
    public static TankType[] Tanks => field ??= [.. TankEnumTool.AllTankTypes.Where(static tank => Template.Has(ResourcePath.TankRoot + tank))];

    /// <summary>The tank on the stand. Setting it neither shows it nor tells anybody. Only a tank that the player has is kept for the next time.</summary>
    public static TankType CurrentTankType
    {
        get => currentTankType ?? GetSelectedOwnedTankType();
        set
        {
            currentTankType = value;
            if (PlayerData.Singleton.IfHasTank(value))
                LocalDBCtrl.SetSelectedTankType(value);
        }
    }

    /// <summary>The model on the stand, or null.</summary>
    public static SceneObject? CurrentTank => instance?.currentTank.Alive() is { IsActive: true } tank ? tank : null;

    /// <summary>How the tank on the stand changes its shape, or null.</summary>
    public static Folding? Folding => CurrentTank?.FindBelow<Folding>();

    /// <summary>The tank that the player takes into battle: the last one of his own that stood here, whatever he has looked at since.</summary>
    public static TankType GetSelectedOwnedTankType() =>
        (TankType)LocalDBCtrl.GetSelectedTankType() is var tank && Tanks.Contains(tank) && PlayerData.Singleton.IfHasTank(tank) ? tank : TankType.E1;

    /// <summary>The plate of the stand, which turns.</summary>
    public SceneObject Plate => Object.Parent!;

    /// <summary>Chooses a tank, and puts it on the stand.</summary>
    public void ShowTargetTank(TankType tank)
    {
        var isThere = tank == CurrentTankType && pool.ContainsKey(tank);
        CurrentTankType = tank; // it may have become his since it came here
        if (isThere)
            return;
        if (!pool.TryGetValue(tank, out var model))
        {
            pool[tank] = model = VTool_Tank.InstantiateTankModel(tank);
            model.SetParent(Object, keepPlace: false);
            model.LocalScale = new(MathF.Min(1, MathF.Pow(UsualLength / Photographer.SizeOf(model), Shrinking)));
        }
        currentTank?.SetActive(false);
        currentTank = model;
        model.SetActive(true);
        Folding?.Set(false); // it may have been sent away in the middle of a change
        CheckTankPaintID();
        onTankChanged.Tell();
    }

    /// <summary>Goes on to the next tank of the game, or back; behind the last one comes the first.</summary>
    public void ShowNextTank(bool previous)
    {
        var place = Array.IndexOf(Tanks, CurrentTankType) + (previous ? -1 : 1);
        ShowTargetTank(Tanks[(place + Tanks.Length) % Tanks.Length]);
    }

    public void ShowTank() => Object.SetActive(true);

    public void HideTank() => Object.SetActive(false);

    /// <summary>Lets the tank on the stand wear what the player has chosen for it since, and the stars that it has earned.</summary>
    public void CheckTankPaintID()
    {
        currentTank?.Find<HealthColor>()?.HomeViewCheckPaintID();
        currentTank?.Find<TankCpntController>()?.HomeViewCheckCpnt();
        currentTank?.Find<KeyStars>()?.Show(PlayerData.Singleton.GetTankPropertyLevel(CurrentTankType, TankProperty.TankLevel));
        ShowSteps();
    }

    /// <summary>Lets it wear the steps that the player has taken with it since its last star.</summary>
    public void ShowSteps()
    {
        var (player, tank) = (PlayerData.Singleton, CurrentTankType);
        var before = player.IfHasTank(tank) ? CommonTool.MostSteps(player.GetTankPropertyLevel(tank, TankProperty.TankLevel) - 1) : 0;
        var properties = Enum.GetValues<TankProperty>().Skip(1).Take(Config.TankPropertyCount((int)tank));
        currentTank?.Find<StepNuts>()?.Show([.. properties.Select(property => Math.Max(0, player.GetTankPropertyLevel(tank, property) - before))], Config.MaxTankPropertyLevel);
    }

    protected override void OnCreate()
    {
        instance = this;
        currentTankType = null; // who comes home finds his own tank there
    }

    protected override void OnStart() => ShowTargetTank(CurrentTankType);
}
