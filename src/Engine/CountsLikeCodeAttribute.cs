namespace Engine;

/// <summary>
/// Names a folder in <c>content</c> from which battles are made: whoever has other texts there sees another battle, and has another <see cref="Application.Build"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly, AllowMultiple = true)]
public sealed class CountsLikeCodeAttribute(string folder) : Attribute
{
    public string Folder => folder;
}
