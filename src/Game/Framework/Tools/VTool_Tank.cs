namespace Game.Framework.Tools;

/// <summary>The toolbox of all that happens in the scene.</summary>
public static partial class VTool_Tank
{
    /// <summary>A place to appear on the old training ground.</summary>
    public static Vector3 GetRandomPos() => new(150 + Chance.Between(-29f, 29f), 4, 150 + Chance.Between(-15f, 15f));

    /// <summary>Any direction, of length 1.</summary>
    public static Vector2 GetRandomVector2()
    {
        var (sin, cos) = MathF.SinCos(Chance.Between(0, MathF.Tau));
        return new(cos, sin);
    }

    /// <param name="range">From the least to the most.</param>
    public static float GetRandomFloat(float baseV, float range) => Chance.Between(baseV - range / 2, baseV + range / 2);

    /// <summary>Cubic metres, roughly: the boxes around all colliders that stop others.</summary>
    public static float GetVolumn(SceneObject root)
    {
        var scale = root.Scale;
        return root.FindAllBelow<Collider>().Where(collider => !collider.IsTrigger).Sum(collider => Volume(scale * collider switch
        {
            BoxCollider box => box.Size,
            MeshCollider mesh => mesh.Mesh.Bounds.Size,
            _ => default,
        }));

        static float Volume(Vector3 size) => size.X * size.Y * size.Z;
    }

    /// <summary>The height at which the colliders of a thing end below; its own, if it has none.</summary>
    public static float GetMinHeightOfTransform(SceneObject t)
    {
        var colliders = t.FindAllBelow<Collider>();
        colliders.RemoveAll(collider => !collider.IsActive);
        return colliders.Where(collider => collider == colliders[0] || !collider.IsTrigger)
            .Select(collider => collider.Bounds.Min.Y).DefaultIfEmpty(t.Position.Y).Min();
    }

    public static T ForceGetComponent<T>(SceneObject obj) where T : Component, new() => obj.Find<T>() ?? obj.Add(new T());

    public static void ActivateComponents<T>(SceneObject root, bool activate) where T : Component
    {
        foreach (var component in root.FindAllBelow<T>(inactive: true))
            component.IsEnabled = activate;
    }

    /// <summary>Hides the children that are only there for the designer of a scene. Their names begin with "DisableRoot".</summary>
    public static void HideDisableRoots(SceneObject parent)
    {
        foreach (var child in parent.Children)
            if (child.Name.StartsWith("DisableRoot", StringComparison.Ordinal))
                child.SetActive(false);
    }

    public static string StrRemoveClone(string s) => s.EndsWith("(Clone)") ? s.Replace("(Clone)", "") : s;

    /// <summary>Appends to a file beside the program, for developers.</summary>
    public static void AppendTextFile(string fName, string content) => File.AppendAllText(Path.Combine(AppContext.BaseDirectory, fName), content);

    /// <summary>A routine that does something after some real time.</summary>
    public static IEnumerator<Wait> DelayRealTimeAction(float delayTime, Action action)
    {
        yield return Wait.RealSeconds(delayTime);
        action();
    }
}
