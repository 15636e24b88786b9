namespace Game.Data.Records;

/// <summary>All things of one kind that a player has.</summary>
interface ISubTable
{
    /// <summary>The game server's name for it.</summary>
    string Name { get; }

    SubDataFlager? Find(int id);

    /// <summary>Takes in a thing as the server tells it. It replaces the one that was there.</summary>
    void Put(int id, JsonValue columns, int owner);

    void Drop(int id);

    /// <summary>From now on all changes are noted.</summary>
    void StartSync();

    /// <summary>Adds all that has happened since the last call.</summary>
    void TakeChanges(PlayerChanges changes);

    /// <summary>All things by their numbers.</summary>
    JsonValue ToJson();
}
