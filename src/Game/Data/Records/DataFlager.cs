using System.Runtime.CompilerServices;

namespace Game.Data.Records;

/// <summary>
/// A record of the player's data. Its properties are the game server's columns, which can also be read and set by their names. On the server it notes
/// what has changed since somebody last asked: that goes to the player and to the database.
/// </summary>
public abstract class DataFlager
{
    protected JsonValue? changeJdata, changJdataToClientOnly, changJdataToDBOnly;

    private protected RecordColumns Columns => field ??= RecordColumns.Of(GetType());

    /// <summary>Whether it notes its changes.</summary>
    public bool Sync { get; set; }

    public void StartSync() => Sync = true;

    /// <summary>The columns that have changed since the last call, with what they are now; empty if none has.</summary>
    public JsonValue GetChangeJdata() => Take(ref changeJdata);

    /// <summary>As <see cref="GetChangeJdata"/>, for the columns that no database keeps.</summary>
    public JsonValue GetChangeJdataToClientOnly() => Take(ref changJdataToClientOnly);

    /// <summary>As <see cref="GetChangeJdata"/>, for the columns that no player is told.</summary>
    public JsonValue GetChangeJdataToDBOnly() => Take(ref changJdataToDBOnly);

    /// <summary>All columns that a database keeps, as JSON.</summary>
    public string GetAddJson() => ToStoredJson().ToJson();

    /// <summary>All columns, as the player is told them when he logs in.</summary>
    public JsonValue ToJson() => ToJson(Columns.All);

    /// <summary>The record as it is now. The copy notes no changes.</summary>
    public DataFlager Copy()
    {
        var copy = (DataFlager)MemberwiseClone();
        copy.Sync = false;
        copy.changeJdata = copy.changJdataToClientOnly = copy.changJdataToDBOnly = null;
        return copy;
    }

    /// <summary>Sets all columns that are named. What is no column, or of another kind, changes nothing.</summary>
    public void Set(JsonValue columns)
    {
        foreach (var (name, value) in columns.Members)
            Set(name, value);
    }

    /// <inheritdoc cref="Set(JsonValue)"/>
    public void Set(string name, JsonValue value)
    {
        if (value.Content is int whole)
            Set(name, whole);
        else if (value.Content is bool flag)
            Set(name, flag);
        else if (value.Content is string text)
            Set(name, text);
        else if (value.Content is double real)
            Set(name, (float)real);
    }

    /// <summary>Sets a column of whole numbers, or one of numbers with a fraction: many write 12.0 as 12.</summary>
    public void Set(string name, int value)
    {
        if (!TrySet(name, value))
            Set(name, (float)value);
    }

    public void Set(string name, bool value) => TrySet(name, value);

    /// <summary>Sets a text, or a date: the first there is, if the text is none.</summary>
    public void Set(string name, string value)
    {
        if (!TrySet(name, value))
            Set(name, STool.TryToDateTime(value, out var date) ? date : DateTime.MinValue);
    }

    public void Set(string name, DateTime value) => TrySet(name, value);
    public void Set(string name, float value) => TrySet(name, value);

    /// <summary>Sets all counts to 0 that bear an attribute, such as <see cref="DailyAttribute"/>.</summary>
    public void StartOver<T>() where T : Attribute
    {
        foreach (var column in Columns.All.OfType<RecordColumn<int>>())
            if (column[this] != 0 && column.Is<T>())
                column[this] = 0;
    }

    /// <summary>Brings all dates back to this one that lie behind it, but for those that may: see <see cref="AheadAttribute"/>.</summary>
    public void TurnBack(DateTime latest)
    {
        foreach (var column in Columns.All.OfType<RecordColumn<DateTime>>())
            if (column[this] > latest && !column.Is<AheadAttribute>())
                column[this] = latest;
    }

    /// <summary>0 if there is no such column.</summary>
    public int GetInt(string name) => Get(name, 0);

    /// <summary>Empty if there is no such column.</summary>
    public string GetString(string name) => Get(name, "");

    /// <summary>False if there is no such column.</summary>
    public bool GetBool(string name) => Get(name, false);

    /// <summary>Now, by the clock of this place, if there is no such column.</summary>
    public DateTime GetDate(string name) => Get(name, Time.Date.LocalDateTime);

    /// <summary>0 if there is no such column.</summary>
    public float GetFloat(string name) => Get(name, 0f);

    /// <summary>Sets the field of a column, and notes it among the changes.</summary>
    protected void Keep<T>(ref T column, T value, [CallerMemberName] string name = "") => Keep(ref column, value, ref changeJdata, name);

    /// <inheritdoc cref="Keep{T}(ref T, T, string)"/>
    protected void Keep<T>(ref T column, T value, ref JsonValue? changes, [CallerMemberName] string name = "")
    {
        column = value;
        if (Sync)
            (changes ??= new())[name] = JsonValue.From(value);
    }

    /// <summary>Whether there are changes to take: a player has hundreds of records, and few change at a time.</summary>
    internal bool HasChanges => changeJdata != null || changJdataToClientOnly != null || changJdataToDBOnly != null;

    /// <summary>Takes all changes: what the player is to hear of, and what a database keeps.</summary>
    internal (JsonValue Told, JsonValue Stored) TakeChanges()
    {
        var (told, stored) = (GetChangeJdata(), GetChangeJdataToDBOnly());
        foreach (var (name, value) in told.Members)
            stored[name] = value;
        foreach (var (name, value) in GetChangeJdataToClientOnly().Members)
            told[name] = value;
        return (told, stored);
    }

    internal JsonValue ToStoredJson() => ToJson(Columns.All.Where(column => column.IsStored));

    static JsonValue Take(ref JsonValue? changes)
    {
        var taken = changes ?? new();
        changes = null;
        return taken;
    }

    bool TrySet<T>(string name, T value)
    {
        if (Columns.Find<T>(name) is not { } column)
            return false;
        column[this] = value;
        return true;
    }

    T Get<T>(string name, T otherwise) => Columns.Find<T>(name) is { } column ? column[this] : otherwise;

    JsonValue ToJson(IEnumerable<RecordColumn> columns)
    {
        var json = new JsonValue();
        foreach (var column in columns)
            json[column.Name] = column.ToJson(this);
        return json;
    }
}
