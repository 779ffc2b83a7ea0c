public interface ICloudStorageAutoSaver
{
    /// <summary>On the very first start the player chooses between the progress on this device and that of the cloud.</summary>
    Task ActivateWithManualResolveForFirstTime();

    /// <summary>After a sign-in, the player chooses between the two if they differ.</summary>
    Task ActivateWithManualResolve();
}
