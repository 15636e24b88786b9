namespace Game.Workshop.Design;

/// <summary>What a tap of a finger does. A mouse has a button for each.</summary>
public enum CMapBuildMode
{
    BuildMode, DeleteMode, BuildMode_Batch, DeleteMode_Batch,
}
