/// <summary>Rows with everything that the player can allow. Used wherever the game asks for consent.</summary>
public static class ConsentRows
{
    public static Toggle AnalyticsRow(this Stack column) => column.SwitchRow(Icons.Info, "Write down how I play, in a file on this computer");

    public static Toggle AdsRow(this Stack column) => column.SwitchRow(Icons.Lock, "In clips, show what I don't own yet");

    public static Toggle MediationAdsRow(this Stack column) => column.SwitchRow(Icons.Film, "Show short clips between battles");
}
