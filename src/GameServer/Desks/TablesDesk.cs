namespace GameServer.Desks;

/// <summary>Brings the designers' tables of a player's game up to date.</summary>
sealed class TablesDesk : Desk
{
    /// <summary>Tables travel as texts within texts, and grow by that. What does not fit into one message comes with the next connection.</summary>
    const int MostSent = PacketParser.MAX_PACKET_SIZE / 4;

    public override void Init()
    {
        var tables = TableReader.Names.ToDictionary(name => name, TableReader.LoadTxtFile);
        var hashes = tables.ToDictionary(table => table.Key, table => STool.GetMD5(table.Value));
        RegisterHandler<Dictionary<string, string>>(Msg.TABLE_SYNC, (conn, known) =>
        {
            var (player, news, length) = (PlayerOf(conn), new Dictionary<string, string>(), 0);
            foreach (var (name, hash) in player.HasTables ? [] : known)
                if (hashes.GetValueOrDefault(name, hash) != hash && (length += tables[name].Length) <= MostSent)
                    news[name] = tables[name];
            player.HasTables |= news.Count > 0;
            conn.Send(Msg.TABLE_SYNC, news);
        });
    }
}
