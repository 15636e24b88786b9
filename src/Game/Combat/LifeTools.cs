namespace Game.Combat;

/// <summary>What stands in the scene, as those see it who fight.</summary>
public static class LifeTools
{
    extension(VTool_Tank)
    {
        /// <summary>What can be hurt there: on the object, or the nearest above; null if nothing can.</summary>
        public static BaseLifeObject? GetLifeObject(SceneObject thing) => thing.FindAbove<BaseLifeObject>();

        /// <inheritdoc cref="GetLifeObject(SceneObject)"/>
        public static BaseLifeObject? GetLifeObject(Component component) => component.Object.FindAbove<BaseLifeObject>();
    }
}
