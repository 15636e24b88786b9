using Game.Framework.Sounds;
using Game.Showcase;

namespace Game.Garage.Shells;

/// <summary>The shells on the shelf of the garage. The one in the middle is <see cref="CurrentShellType"/>: whatever shows or improves a shell goes by that.</summary>
public sealed class ShowShellsController : BaseSmoothDrag
{
    /// <summary>Units of the row from the middle, up to which shells stand on the shelf, and over which they come and go beyond.</summary>
    const float Reach = 18.5f, Rim = 3;

    /// <summary>Metres a second.</summary>
    const float Hop = 0.8f;

    readonly Dictionary<ExplosionObjectType, SceneObject> shellsDic = [];
    ExplosionObjectType[] shells = [];

    /// <summary>The place in the row of the one in the middle.</summary>
    [field: ThreadStatic] public static event Action<int>? onCurrentLocateIndexChanged;

    [field: ThreadStatic] public static event Action<ExplosionObjectType>? onShellChanged;

    /// <summary>That of the scene, once somebody has looked at shells there.</summary>
    [field: ThreadStatic] public static ShowShellsController? instance { get => field.Alive(); private set; }

    /// <summary>The shell in the middle; the standard one, if there are none to be seen.</summary>
    public static ExplosionObjectType CurrentShellType => instance is { shells.Length: > 0 } row ? row.shells[row.CurrentLocateShellIndex] : ExplosionObjectType.SS;

    public int CurrentLocateShellIndex
    {
        get;
        private set
        {
            field = value;
            onCurrentLocateIndexChanged.Tell(value);
            onShellChanged.Tell(CurrentShellType);
        }
    }

    protected override int ChildrenCount => shells.Length;

    /// <summary>All shells of the game, family by family.</summary>
    public void ShowAllShells() => Show([.. TankEnumTool.AllExploObjectTypes.Where(static shell => shell.ToWeaponType() != WeaponType.CommonType)]);

    /// <summary>Those that a weapon can fire.</summary>
    public void ShowTargetWeaponType(WeaponType weapon) => Show([.. TankEnumTool.AllExploObjectTypes.Where(shell => shell.ToWeaponType() == weapon)]);

    /// <summary>Puts one in the middle; the first, if it is not among them.</summary>
    public void ShowTargetShell(ExplosionObjectType shell) => GoToIndexImmediately(Math.Max(0, Array.IndexOf(shells, shell)));

    public void HideAllShells()
    {
        foreach (var shell in shellsDic.Values)
            shell.SetActive(false);
    }

    protected override void OnCreate() => instance = this;

    protected override void OnSetCurrentLocateIndex(int index)
    {
        if (index != CurrentLocateShellIndex && IsSwinging)
        {
            InterfaceSounds.Click.Play();
            shellsDic.GetValueOrDefault(shells[index])?.FindBelow<TankSprings>()?.Hop(Hop);
        }
        CurrentLocateShellIndex = index;
    }

    /// <summary>What is not on the shelf is not there at all, and what has never been is not even made.</summary>
    protected override void Place(int index, float offset, float forward)
    {
        var share = Math.Clamp((Reach - Math.Abs(offset)) / Rim, 0, 1);
        if (!shellsDic.TryGetValue(shells[index], out var slot))
        {
            if (share == 0)
                return;
            shellsDic[shells[index]] = slot = Object.Add(new SceneObject("ShellRoot")
            {
                new($"{shells[index]}") { new ShowShellElement { Shell = shells[index] }, new TankSprings() },
            });
        }
        slot.SetActive(share > 0);
        (slot.LocalPosition, slot.LocalScale) = (new(index * distance, 0, forward), new(share * ShellShelf.UnitsPerMetre));
    }

    void Show(ExplosionObjectType[] wanted)
    {
        HideAllShells();
        shells = [.. wanted.Where(CommonTool.IsInGame)];
        GoToIndexImmediately(0);
    }
}
