namespace Game.Data.Loading;

/// <summary>Tanks and shells to look at.</summary>
public static class ModelTools
{
    extension(VTool_Tank)
    {
        /// <summary>Nothing of the tank but its model ever lives.</summary>
        public static SceneObject InstantiateTankModel(TankType tankType) => VTool_Tank.InstantiateModel(ResourcePath.TankRoot + tankType);

        /// <summary>The same for a shell. Null, with a line in the log, if it has no template.</summary>
        public static SceneObject? InstantiateShellModel(ExplosionObjectType shellType)
        {
            var path = ResourcePath.GetShellPath(shellType);
            if (Template.Has(path))
                return VTool_Tank.InstantiateModel(path);
            Log.Warn($"Can't load from path:{path}");
            return null;
        }
    }
}
