namespace Game.Data.Identifiers;

/// <summary>The tool in the map editor's hand.</summary>
public enum CMapBuildMode { BuildMode, DeleteMode, BuildMode_Batch, DeleteMode_Batch }
