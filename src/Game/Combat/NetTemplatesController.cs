namespace Game.Combat;

/// <summary>Server: writes new tanks.</summary>
public static class NetTemplatesController
{
    /// <summary>A tank that does not stand in the scene yet. There is always one: the first has to do for those that nobody has built.</summary>
    public static SceneObject GetATank(TankType type)
    {
        var path = ResourcePath.TankRoot + type;
        if (Template.Has(path))
            return Template.Draft(path);
        DLogError.L(() => Localization.Get("resource_loader_missing_tank") + type);
        return Template.Draft(ResourcePath.TankRoot + TankType.E1);
    }
}
