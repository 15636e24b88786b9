namespace Game.Data.Storage;

/// <summary>Keeps nothing: what a player has is kept by the game server itself, and comes as <see cref="PlayerData"/>.</summary>
public sealed class ServerStorage : NetStorage
{
    public override void SetInt(string key, int data) { }
    public override void SetString(string key, string data) { }
    public override int GetInt(string key) => 0;
    public override string GetString(string key) => "Please get in async value";

    public override void AsyncInsertMessage(OnGetStrings insert) { }
    public override void AsyncSetMessage(string field, string id, string key, string value) { }
    public override void AsyncGetInt(string field, string id, string key, OnGetInt select) { }
    public override void AsyncGetString(string field, string id, string key, OnGetString select) { }
}
