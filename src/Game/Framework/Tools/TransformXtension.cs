namespace Game.Framework.Tools;

/// <summary>Small additions to scene objects.</summary>
public static class TransformXtension
{
    /// <summary>Puts the children in order, the farthest first, so that interfaces in the scene draw near ones over far ones.</summary>
    public static void UpDateChildrenPos(this SceneObject node)
    {
        var sorted = new List<SceneObject>();
        foreach (var child in node.Children)
            sorted.Add(child);
        sorted.Sort((one, other) => other.Position.Z.CompareTo(one.Position.Z));
        for (var i = 0; i < sorted.Count; i++)
            sorted[i].SiblingIndex = i;
    }
}
