namespace Engine.Scenes;

/// <summary>Registers a template or a model under the path by which data, network and scenes ask for it. It may have several.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class ResourceAttribute(string path) : Attribute
{
    public string Path => path;
}
