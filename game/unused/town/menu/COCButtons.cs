/// <summary>The two tabs of the Tactical Station's shop: the building and the skills.</summary>
public sealed class COCButtons : Component
{
    public required Button cocButton { get; init; }
    public required Button skillsButton { get; init; }
    public required SceneObject cocPanel { get; init; }

    /// <summary>Page of the skills tab, which contains the three panels below.</summary>
    public required SceneObject skillsPanel { get; init; }

    public required SceneObject skillsBrowserPanel { get; init; }
    public required SceneObject skillsEquipPanel { get; init; }
    public required SceneObject skillsBuyPanel { get; init; }

    public ButtonStyle selected { get; init; } = ButtonStyle.Primary;
    public ButtonStyle deselected { get; init; } = ButtonStyle.Secondary;

    public void CocButton() => Show(areSkills: false);

    /// <summary>Opens the skills tab with its list.</summary>
    public void SkillsButton()
    {
        Show(areSkills: true);
        skillsBrowserPanel.SetActive(true);
    }

    public void HideSkillsPanel()
    {
        skillsBrowserPanel.SetActive(false);
        skillsEquipPanel.SetActive(false);
        skillsBuyPanel.SetActive(false);
    }

    protected override void OnCreated()
    {
        cocButton.Clicked += CocButton;
        skillsButton.Clicked += SkillsButton;
    }

    private void Show(bool areSkills)
    {
        skillsPanel.SetActive(areSkills);
        cocPanel.SetActive(!areSkills);
        HideSkillsPanel();
        cocButton.Style = areSkills ? deselected : selected;
        skillsButton.Style = areSkills ? selected : deselected;
    }
}
