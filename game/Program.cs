using System.Globalization;

Terminal.Attach();
RegionData.AllowMissing();

// Numbers read the same on every machine. The player's language and region stay in CurrentUICulture.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
return CommandLine.Run(args);
