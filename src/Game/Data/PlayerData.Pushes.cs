using System.Globalization;

namespace Game.Data;

/// <content>What the game server sends between two logins. All of it is in place before the first listener is called.</content>
public partial class PlayerData
{
    /// <summary>Properties and records have new values. What the player does not have stays away.</summary>
    public void ReceiveChangeJdata(JsonValue changes)
    {
        Merge(changes, MainJData);
        foreach (var (name, value) in changes.Members)
            if (!value.IsObject)
                playerData?.Set(name, value);
            else if (subTables.Find(name) is { } table)
                foreach (var (id, columns) in value.Members)
                    table.Find(ToId(id))?.Set(columns);
        SendEvent(changes.Members.Keys);
    }

    /// <summary>The player has new things. One that he has already is replaced.</summary>
    public void ReceiveAddJdata(JsonValue additions)
    {
        foreach (var (name, texts) in additions.Members)
        {
            var known = MainJData[name] ?? (MainJData[name] = new());
            foreach (var (id, text) in texts.Members)
            {
                known[id] = JsonValue.Parse(text.ToString());
                subTables.Find(name)?.Put(ToId(id), known[id]!, GetInt("id"));
            }
        }
        SendEvent(additions.Members.Keys);
    }

    /// <summary>The player has lost things.</summary>
    public void ReceiveRemoveJdata(JsonValue removals)
    {
        foreach (var (name, ids) in removals.Members)
            foreach (var id in ids.Items)
            {
                MainJData[name]?.Remove(id.ToString());
                subTables.Find(name)?.Drop(ToId(id.ToString()));
            }
        SendEvent(removals.Members.Keys);
    }

    /// <summary>What has changed while the line was broken was never pushed: whoever listens to it hears of it now.</summary>
    public void TellLogin()
    {
        var before = old;
        old = null;
        if (before != null)
            SendEvent([.. from now in MainJData.Members where before[now.Key]?.ToJson() != now.Value.ToJson() select now.Key]);
    }

    /// <summary>Tells all who listen to these properties what they are now.</summary>
    void SendEvent(IEnumerable<string> keys)
    {
        foreach (var key in keys)
            if (MainJData[key] is { } value)
                dicEvent.Of(key).Tell(value);
    }

    /// <summary>Records keep the columns that the changes do not name.</summary>
    static void Merge(JsonValue changes, JsonValue data)
    {
        foreach (var (name, value) in changes.Members)
            if (!value.IsObject)
                data[name] = value;
            else if (data[name] is { IsObject: true } part)
                Merge(value, part);
    }

    static int ToId(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
