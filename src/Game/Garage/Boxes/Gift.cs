using Game.Combat.Projectiles;
using Game.Net;

namespace Game.Garage.Boxes;

/// <summary>What was in a box: a thing to look at, and its name.</summary>
/// <param name="Name">In the player's language, with how much of it there is.</param>
/// <param name="Place">Puts it into a place. Null, with a line in the log, if it has no model.</param>
/// <param name="Diamonds">How many of them go into the purse.</param>
/// <param name="Shell">Whose pieces they are.</param>
sealed record Gift(string Name, Func<SceneObject, SceneObject?> Place, int Diamonds = 0, ExplosionObjectType? Shell = null)
{
    /// <summary>The shares of their own size at which tanks and the goods of the store fit into a box.</summary>
    const float TankScale = 0.5f, GoodScale = 0.62f;

    /// <summary>Things look along the x of their place.</summary>
    static readonly Quaternion AlongX = Space.Turn(0, 90);

    public string Congratulation => Localization.Get(AltKey.Alt_CongratulationsGot, Name);

    /// <summary>Null if the game does not know such things.</summary>
    /// <param name="gift">"type" is tank, shell, diamond or tank_component, with its "tank_type" or "shell_type", and a "count".</param>
    public static Gift? Read(JsonValue gift)
    {
        var count = gift[S.count]?.To<int>() ?? 0;
        switch ($"{gift[S.type]}")
        {
            case S.tank:
                var isTank = Enum.TryParse<TankType>($"{gift[S.tank_type]}", ignoreCase: true, out var tank) && CommonTool.IsInGame(tank);
                return new(Localization.Get($"{tank}"), isTank ? root => Put(VTool_Tank.InstantiateTankModel(tank), root, scale: TankScale) : Unknown);
            case S.shell:
                var isShell = Enum.TryParse<ExplosionObjectType>($"{gift[S.shell_type]}", ignoreCase: true, out var shell);
                return new(NameOf(shell, count), isShell ? root => PutShell(shell, root) : Unknown, Shell: isShell ? shell : null);
            case S.diamond:
                return new(Localization.Amount(count, S.diamond), root => Item($"gift_diamond{count}", root), count);
            case S.tank_component:
                var owner = $"{gift[S.tank_type]}";
                return new(Localization.Get("gift_tank_parts", count, Localization.Get(owner)), root =>
                {
                    var parts = Item(S.tank_component, root);
                    parts?.Part("icon").Add(TankComponentBox.Build()).FindBelow<TankComponentBox>()!.SetIconByTankType(owner);
                    return parts;
                });
            default:
                return null;
        }
    }

    static string NameOf(ExplosionObjectType shell, int count)
    {
        var name = Localization.Get($"{shell}");
        if (NetTankShellManager.GetWeaponTypeByShellType(shell) == WeaponType.KongFuType)
            name += Localization.Get("kung_fu_tank_fist_technique");
        return count > 0 ? Localization.Get("gift_shell_pieces", name, count) : name;
    }

    static SceneObject? Unknown(SceneObject root) => Item("unknown_object", root);

    static SceneObject? Item(string name, SceneObject root) =>
        VTool_Tank.InstantiateResourceAndSetRoot(ResourcePath.storeItemRoot + name, root) is { } item ? Put(item, root, scale: GoodScale) : null;

    static SceneObject? PutShell(ExplosionObjectType shell, SceneObject root)
    {
        if (VTool_Tank.InstantiateShellModel(shell) is not { } model)
            return null;
        var isLaser = NetTankShellManager.GetWeaponTypeByShellType(shell) == WeaponType.LaserType;
        return Put(model, root, at: new(isLaser ? -0.5f : 0, 0.5f, 0));
    }

    static SceneObject Put(SceneObject model, SceneObject root, Vector3 at = default, float scale = 1)
    {
        model.SetParent(root, keepPlace: false);
        (model.LocalPosition, model.LocalRotation, model.LocalScale) = (at, AlongX, new(scale));
        return model;
    }
}
