namespace Game.Framework.Tools;

/// <content>Things made from templates. A template is what <see cref="ResLoader"/> gives: a tree that does not live, but can be copied.</content>
public static partial class VTool_Tank
{
    /// <summary>Makes a thing below another one, or at the top of the scene.</summary>
    public static SceneObject InstantiateAndSetRoot(SceneObject template, SceneObject? root)
    {
        var made = template.Copy(root ?? Scene.Active);
        made.SetActive(true);
        return made;
    }

    /// <summary>Copies the object of a component, and answers that of the copy.</summary>
    public static T InstantiateAndSetRoot<T>(T origin, SceneObject? root) where T : Component => origin.Object.Copy(root ?? Scene.Active).Get<T>();

    /// <summary>Puts a thing that is there already below another one, where it keeps its place in the parent, and switches it on.</summary>
    public static void SetRoot(SceneObject? obj, SceneObject root)
    {
        obj?.SetParent(root, keepPlace: false);
        obj?.SetActive(true);
    }

    /// <summary>The template must be there.</summary>
    public static SceneObject InstantiateResource(string path) => Template.Make(path);

    /// <summary>Null, with a line in the log, if there is no such template.</summary>
    public static SceneObject? InstantiateResourceAndSetRoot(string path, SceneObject? root)
    {
        if (Template.Has(path))
            return Template.Make(path, parent: root);
        Log.Warn($"Can't load from path:{path}");
        return null;
    }

    /// <inheritdoc cref="InstantiateResourceAndSetRoot"/>
    /// <returns>The component on top of what was made.</returns>
    public static T? InstantiateResourceAndSetRoot<T>(string path, SceneObject? root) where T : Component =>
        InstantiateResourceAndSetRoot(path, root)?.Get<T>();

    /// <summary>A thing to look at: nothing of it but its model ever lives. The template must be there.</summary>
    public static SceneObject InstantiateModel(string path) => Scene.Active.Add(DraftModel(path));

    /// <summary>A thing to look at, to be a part of something else: see <see cref="InstantiateModel"/>.</summary>
    public static SceneObject DraftModel(string path)
    {
        var model = Template.Draft(path);
        foreach (var component in model.FindAllBelow<Component>(inactive: true))
            if (component is not (ModelView or IStaysOnModel))
                component.Object.Remove(component);
        return model;
    }

    /// <inheritdoc cref="VTool.RegularList"/>
    public static void RegularList<T>(List<T> list, int count) where T : Component => VTool.RegularList(list, count);
}
